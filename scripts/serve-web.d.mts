export function serveWeb(options: {
  folder: string;
  port?: number;
  localPorts?: { services: number; backend: number };
}): Promise<{ port: number; stop: () => Promise<void> }>;

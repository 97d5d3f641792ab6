/** Runs the services for `npm start`: what watches their files there doesn't say when they fail. */
process.on('exit', (code) => {
  if (code !== 0) console.log('The local services have stopped.');
});

await import('./main.ts');

export {};

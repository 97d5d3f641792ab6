import { Section } from '../Specimen';

export function ShellSection() {
  return <Section title="Frame">{null}</Section>;
}

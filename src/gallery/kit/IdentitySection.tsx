import { Group } from '@/ui/base/Group';
import { Avatar } from '@/ui/display/Avatar';
import { Logo, LogoLetter, LogoMark, Wordmark } from '@/ui/display/Logo';
import { CountryFlag } from '@/ui/flags/CountryFlag';
import { flagShapes } from '@/ui/flags/flagShapes';
import { Section, Specimen } from '../Specimen';

export function IdentitySection() {
  return (
    <Section title="Avatars, flags and the logo">
      <Specimen name="avatar">
        <Group position="left" style={{ gap: 8, alignItems: 'center', flexWrap: 'wrap' }}>
          {(['sm', 'md', 'lg', 'xl', 'xxl'] as const).map((size) => (
            <Avatar key={size} size={size} using="Anna" />
          ))}
          <Avatar using="Anna" inactive />
          <Avatar />
          <Avatar using={null} />
          <Avatar isTutor />
        </Group>
      </Specimen>
      <Specimen name="flag">
        <Group position="left" style={{ gap: 8, flexWrap: 'wrap' }}>
          {Object.keys(flagShapes).map((code) => (
            <CountryFlag key={code} countryCode={code} size="lg" />
          ))}
        </Group>
      </Specimen>
      <Specimen name="logo">
        <Logo height={48} />
        <Wordmark height={32} />
        <LogoMark height={64} />
        <LogoLetter width={24} height={44} />
      </Specimen>
    </Section>
  );
}

import { CloseButton } from '@/ui/base/CloseButton';
import { Group } from '@/ui/base/Group';
import { Icon } from '@/ui/base/Icon';
import { Spinner } from '@/ui/progress/Spinner';
import { CORRECTNESS_ICON_ENUM, sizeEnum } from '@/ui/theme/sizes';
import { Section, Specimen } from '../Specimen';

const { na, ...sizes } = sizeEnum;

export function IconSection() {
  return (
    <Section title="Icons">
      <Specimen name="size">
        <Group position="left">
          {Object.values(sizes).map((size) => (
            <Icon key={size} name="message-circle-outline" size={size} />
          ))}
        </Group>
      </Specimen>
      <Specimen name="appearance">
        <Group position="left" style={{ gap: 8 }}>
          <Icon name="star" />
          <Icon name="star" appearance="filled" />
          <Icon name="star" appearance="outline" />
          <Icon name="star" appearance="filled" disabled />
          <Icon name="star" disabled />
          <Icon name="star" hint />
        </Group>
      </Specimen>
      <Specimen name="pack">
        <Group position="left" style={{ gap: 8 }}>
          <Icon name="trophy" pack="materialCommunity" />
          <Icon name="send" pack="material" />
          <Icon name="apple" pack="fontAwesome" />
          <Icon name="file-pdf" pack="fontAwesome" />
        </Group>
      </Specimen>
      <Specimen name="what the tutor found">
        <Group position="left" style={{ gap: 8 }}>
          {Object.entries(CORRECTNESS_ICON_ENUM).map(([verdict, icon]) => (
            <Icon key={verdict} {...icon} />
          ))}
        </Group>
      </Specimen>
      <Specimen name="to press">
        <Group position="left" style={{ gap: 8, alignItems: 'center' }}>
          <Icon name="volume-up-outline" onPress={() => {}} showPressable />
          <Icon name="volume-up-outline" onPress={() => {}} disabled />
          <CloseButton />
          <CloseButton size="lg" />
        </Group>
      </Specimen>
      <Specimen name="spinner">
        <Group position="left" style={{ gap: 8, alignItems: 'center' }}>
          <Spinner size="small" />
          <Spinner />
          <Spinner size="large" />
        </Group>
      </Specimen>
    </Section>
  );
}

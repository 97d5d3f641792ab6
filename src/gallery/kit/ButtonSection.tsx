import { type ReactNode, useState } from 'react';
import { Icon } from '@/ui/base/Icon';
import { Text } from '@/ui/base/Text';
import { Badge } from '@/ui/controls/Badge';
import { Button, type ButtonProps } from '@/ui/controls/Button';
import { CheckBox } from '@/ui/controls/CheckBox';
import { useTheme } from '@/ui/theme/ThemeContext';
import type { Status } from '@/ui/theme/themes';
import { Section, Specimen } from '../Specimen';

const appearances = ['filled', 'outline', 'ghost', 'secondary'] as const;
const statuses = ['primary', 'basic', 'success', 'info', 'warning', 'danger'] as const;
const sizes = ['tiny', 'small', 'medium', 'large', 'giant'] as const;

/** Counts its presses, so that one sees that they arrive. */
function CountingButton({ children, ...props }: ButtonProps & { children: string }) {
  const [count, setCount] = useState(0);
  return (
    <Button {...props} onPress={() => setCount(count + 1)}>
      {count ? `${children} ${count}` : children}
    </Button>
  );
}

export function ButtonSection() {
  const theme = useTheme();
  const onColor = theme['text-alternate-color'];
  return (
    <Section title="Buttons">
      {appearances.map((appearance) => (
        <Specimen key={appearance} name={appearance}>
          {statuses.map((status) => (
            <CountingButton key={status} appearance={appearance} status={status}>
              {status}
            </CountingButton>
          ))}
        </Specimen>
      ))}
      <Specimen name="size">
        {sizes.map((size) => (
          <CountingButton key={size} size={size}>
            {size}
          </CountingButton>
        ))}
      </Specimen>
      <Specimen name="state">
        <Button loading>loading</Button>
        <Button loading appearance="outline">
          loading
        </Button>
        <Button disabled>disabled</Button>
        <Button disabled appearance="outline">
          disabled
        </Button>
        <Button icon={<Icon name="plus-outline" color={onColor} />}>icon</Button>
        <Button isRound={false}>not round</Button>
        <Button
          accessibilityLabel="send"
          icon={<Icon name="send" pack="material" color={onColor} />}
        />
      </Specimen>
      <Specimen name="badge">
        <Badge text="Skills" isFilled />
        <Badge text="Vocabulary" />
        <Badge text="Tutor" iconName="bulb-outline" size="sm" />
        <Badge text="Tutor" iconName="bulb-outline" isFilled />
        <Badge text="disabled" iconName="bulb-outline" disabled />
        <Badge text="danger" iconName="alert-circle-outline" status="danger" />
      </Specimen>
      <Specimen name="check box" style={{ width: 260 }}>
        <TickedBox label="A short label" />
        <TickedBox
          status="danger"
          label="A long label, which wraps beside the box while the box keeps its size"
        />
        <CheckBox checked disabled>
          disabled
        </CheckBox>
        <TickedBox
          label={
            <Text>
              An element, <Text isLink>with a link</Text>
            </Text>
          }
        />
      </Specimen>
    </Section>
  );
}

type TickedBoxProps = { label: ReactNode; status?: Status };

function TickedBox({ label, status }: TickedBoxProps) {
  const [isTicked, setTicked] = useState(false);
  return (
    <CheckBox status={status} checked={isTicked} onChange={setTicked}>
      {label}
    </CheckBox>
  );
}

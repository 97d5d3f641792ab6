import { useState } from 'react';
import { Icon } from '@/ui/base/Icon';
import { PasswordInput } from '@/ui/base/PasswordInput';
import { showToast } from '@/ui/dialogs/toast';
import { Input } from '@/ui/fields/Input';
import { TextField } from '@/ui/fields/TextField';
import { Section, Specimen } from '../Specimen';

const width = { width: 280 };

export function FieldSection() {
  const [text, setText] = useState('');
  const [note, setNote] = useState('');
  const [email, setEmail] = useState('anna@');
  const [password, setPassword] = useState('');
  const isEmail = /.+@.+\..+/.test(email);
  return (
    <Section title="Fields">
      <Specimen name="one line; Enter ends the entry">
        <Input
          label="Name"
          placeholder="Anna"
          value={text}
          onChangeText={setText}
          onSubmitEditing={() => showToast({ type: 'info', text1: `Entered: ${text}` })}
          style={width}
        />
      </Specimen>
      <Specimen name="grows up to 4 lines">
        <Input
          label="Note"
          placeholder="Write as much as you like"
          value={note}
          onChangeText={setNote}
          maxLines={4}
          style={width}
        />
      </Specimen>
      <Specimen name="error">
        <Input
          label="Email"
          value={email}
          onChangeText={setEmail}
          error={isEmail ? undefined : 'This address is not complete.'}
          accessoryLeft={<Icon name="email-outline" hint style={{ marginLeft: 8 }} />}
          style={width}
        />
      </Specimen>
      <Specimen name="password">
        <PasswordInput
          label="Password"
          value={password}
          onChangeText={setPassword}
          error={password.length > 0 && password.length < 8 ? 'At least 8 characters.' : ''}
          style={width}
        />
      </Specimen>
      <Specimen name="disabled">
        <TextField label="Language" value="Portuguese" disabled style={width} />
      </Specimen>
      <Specimen name="small, medium, large">
        <TextField size="small" aria-label="Small" placeholder="small" style={width} />
        <TextField size="medium" aria-label="Medium" placeholder="medium" style={width} />
        <TextField size="large" aria-label="Large" placeholder="large" style={width} />
      </Specimen>
    </Section>
  );
}

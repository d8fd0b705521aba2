/*
 * Wraps the native text field in the app's look. Only an explicit `editable={false}` dims it.
 * Other properties are spread last, so a caller can replace the placeholder colour.
 */
import type { ComponentProps } from 'react';
import { TextInput } from 'react-native';
import { cn } from './cn.ts';

export function Input({ className, ...props }: ComponentProps<typeof TextInput>) {
  return (
    <TextInput
      className={cn(
        'min-h-12 rounded-md border border-input bg-background px-3 font-sans text-foreground text-lg focus:border-primary',
        props.editable === false && 'opacity-50',
        className,
      )}
      placeholderTextColorClassName="accent-muted-foreground"
      {...props}
    />
  );
}

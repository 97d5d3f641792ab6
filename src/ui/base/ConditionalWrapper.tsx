import type { ReactNode } from 'react';

type Wrapper = (children: ReactNode) => ReactNode;

type ConditionalWrapperProps = {
  condition: boolean;
  wrapper: Wrapper;
  notConditionWrapper?: Wrapper;
  children?: ReactNode;
};

/** Wraps its children only while a condition holds. */
export function ConditionalWrapper(props: ConditionalWrapperProps) {
  const { condition, wrapper, notConditionWrapper, children } = props;
  if (condition) return wrapper(children);
  return notConditionWrapper ? notConditionWrapper(children) : children;
}

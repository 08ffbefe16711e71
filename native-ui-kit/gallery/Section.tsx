/*
 * Frames a sample group as a white, padded block: a bold title first, then its children 12 units
 * apart.
 */
import type {ReactNode} from 'react';
import {View} from 'react-native';
import {Typography} from '../src';

export function Section({title, children}: {title: string; children: ReactNode}) {
  return (
    <View style={{gap: 12, padding: 16, backgroundColor: 'white', marginBottom: 8}}>
      <Typography variant="l" fontWeight="800">
        {title}
      </Typography>
      {children}
    </View>
  );
}

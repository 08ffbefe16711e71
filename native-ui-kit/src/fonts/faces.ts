import {NunitoSans_300Light} from '@expo-google-fonts/nunito-sans/300Light';
import {NunitoSans_400Regular} from '@expo-google-fonts/nunito-sans/400Regular';
import {NunitoSans_600SemiBold} from '@expo-google-fonts/nunito-sans/600SemiBold';
import {NunitoSans_700Bold} from '@expo-google-fonts/nunito-sans/700Bold';
import {Roboto_400Regular} from '@expo-google-fonts/roboto/400Regular';
import {Roboto_700Bold} from '@expo-google-fonts/roboto/700Bold';
import {Roboto_900Black} from '@expo-google-fonts/roboto/900Black';
import {FontTypes} from '../typography/tables';

export const faces: Record<FontTypes, number> = {
  [FontTypes.Regular]: NunitoSans_400Regular,
  [FontTypes.Bold]: NunitoSans_700Bold,
  [FontTypes.NunitoLight]: NunitoSans_300Light,
  [FontTypes.NunitoSemiBold]: NunitoSans_600SemiBold,
  [FontTypes.Roboto]: Roboto_400Regular,
  [FontTypes.Roboto700]: Roboto_700Bold,
  [FontTypes.Roboto900]: Roboto_900Black,
};

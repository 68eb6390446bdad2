/** Style variables as the company sets them today: one green, or red and blue, through the older and the newer screens. */
export const designTokens = {
  ru: {
    $ecommercePrimaryColor: '#409A3C',
    $secondaryAccent: '#409A3C',
    $primaryColor: '#409A3C',
    $supportColorPositiveV2Colors: '#409A3C',
    $topBarEcom: { backgroundColor: '#409A3C', textColor: '#FFFFFF' },
    $offerActionButtonColor: '#FF5014',
    $defaultFooterColor: '#192325',
    $lightBlue: '#0079C2',
    $paddingSpace: 16,
    $primaryFont: 'Montserrat-Regular',
    $secondaryFont: 'Montserrat-Regular',
    $tertiaryFont: 'Montserrat-Medium',
    $quaternaryFont: 'Montserrat-Bold',
  },
  ke: {
    $ecommercePrimaryColor: '#D20041',
    $secondaryAccent: '#D20041',
    $topBarEcom: { backgroundColor: '#D20041', textColor: '#FFFFFF' },
    $secondaryColor: '#0079C2',
    $supportColorPositiveV2Colors: '#0079C2',
    $offerActionButtonColor: '#F05A25',
    $defaultFooterColor: '#242030',
    $lightBlue: '#0079C2',
    $paddingSpace: 16,
  },
} as const;

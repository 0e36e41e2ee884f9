/** Old and non-standard zone names that servers send, with the name that the zone database knows. */
const NAMED: Record<string, string> = {
  'Pacific/Midway': 'Pacific/Pago_Pago',
  'Pacific/Samoa': 'Pacific/Pago_Pago',
  'US/Samoa': 'Pacific/Pago_Pago',
  'Pacific/Niue': 'Pacific/Pago_Pago',
  'US/Alaska': 'America/Anchorage',
  'US/Aleutian': 'America/Adak',
  'America/Atka': 'America/Adak',
  'US/Hawaii': 'Pacific/Honolulu',
  'Pacific/Johnston': 'Pacific/Honolulu',
  'US/East-Indiana': 'America/Indiana/Indianapolis',
  'US/Indiana-Starke': 'America/Indiana/Knox',
  'US/Michigan': 'America/Detroit',
  'US/Pacific': 'America/Los_Angeles',
  'US/Arizona': 'America/Phoenix',
  'US/Mountain': 'America/Denver',
  'US/Central': 'America/Chicago',
  'US/Eastern': 'America/New_York',
  Navajo: 'America/Shiprock',
  'Brazil/Acre': 'America/Rio_Branco',
  'Brazil/DeNoronha': 'America/Noronha',
  'Brazil/East': 'America/Sao_Paulo',
  'Brazil/West': 'America/Manaus',
  'Chile/EasterIsland': 'Pacific/Easter',
  'Chile/Continental': 'America/Santiago',
  'Mexico/BajaNorte': 'America/Tijuana',
  'Mexico/BajaSur': 'America/Mazatlan',
  'Mexico/General': 'America/Mexico_City',
  'Canada/Pacific': 'America/Vancouver',
  'Canada/Mountain': 'America/Edmonton',
  'Canada/Central': 'America/Winnipeg',
  'Canada/Saskatchewan': 'America/Regina',
  'Canada/Eastern': 'America/Toronto',
  'Canada/Atlantic': 'America/Halifax',
  'Canada/Newfoundland': 'America/St_Johns',
  'Canada/Yukon': 'America/Whitehorse',
  GB: 'Europe/London',
  'GB-Eire': 'Europe/London',
  Eire: 'Europe/Dublin',
  'W-SU': 'Europe/Moscow',
  Turkey: 'Europe/Istanbul',
  Poland: 'Europe/Warsaw',
  CET: 'Europe/Paris',
  MET: 'Europe/Berlin',
  EET: 'Europe/Helsinki',
  'Asia/Calcutta': 'Asia/Kolkata',
  'Asia/Katmandu': 'Asia/Kathmandu',
  'Asia/Ujung_Pandang': 'Asia/Makassar',
  'Asia/Saigon': 'Asia/Ho_Chi_Minh',
  PRC: 'Asia/Shanghai',
  Hongkong: 'Asia/Hong_Kong',
  ROK: 'Asia/Seoul',
  Singapore: 'Asia/Singapore',
  Israel: 'Asia/Jerusalem',
  'Asia/Tel-Aviv': 'Asia/Jerusalem',
  'Pacific/Yap': 'Pacific/Chuuk',
  'Pacific/Truk': 'Pacific/Chuuk',
  'Pacific/Ponape': 'Pacific/Pohnpei',
  'Pacific/Saipan': 'Pacific/Guam',
  'Antarctica/South_Pole': 'Pacific/Auckland',
  Iceland: 'Atlantic/Reykjavik',
  Jamaica: 'America/Jamaica',
  Libya: 'Africa/Tripoli',
  UCT: 'Etc/UTC',
  Greenwich: 'UTC',
  Universal: 'UTC',
  Zulu: 'UTC',
  'Etc/Zulu': 'UTC',
  'Etc/Greenwich': 'UTC',
  'Etc/Universal': 'UTC',
  'Etc/UCT': 'UTC',
  'Etc/UTC': 'UTC',
};

/**
 * The hours 1 to 12. Zero has a table of its own, because its sign makes no difference. A name
 * further out, such as Etc/GMT-13, gets no entry: the lookup is undefined, and getZoneAbbreviation
 * then goes on with the name as it came.
 */
const HOURS = Array.from({ length: 12 }, (_, index) => index + 1);

/** `Etc` names count west of UTC as positive, the others east. */
const FIXED = Object.fromEntries(
  HOURS.flatMap((hour) => {
    // Two digits are needed, because findOffset takes only a sign and two digits as a fixed
    // offset. "+05" becomes 5 * HOUR there, while "+5" would be handed to the platform as a zone
    // name.
    const hours = String(hour).padStart(2, '0');
    // For hour 5, GMT-5 and Etc/GMT+5 both give "-05", five hours behind UTC. With the signs of
    // one pair swapped, its times would be ten hours off.
    return [
      [`GMT-${hour}`, `-${hours}`],
      [`GMT+${hour}`, `+${hours}`],
      [`Etc/GMT+${hour}`, `-${hours}`],
      [`Etc/GMT-${hour}`, `+${hours}`],
    ];
  }),
);

/**
 * All of these become the one name for which findOffset returns a constant 0 without asking the
 * platform. No key here is also in NAMED or FIXED, so the order in which mapTimezone spreads the
 * three tables decides nothing. A key added to two of them would take its value from the later
 * one.
 */
const ZERO = Object.fromEntries(
  ['GMT0', 'GMT-0', 'GMT+0', 'Etc/GMT', 'Etc/GMT+0', 'Etc/GMT-0'].map((name) => [name, 'UTC']),
);

/** The name to use in place of one that a server sent. "+05" is a fixed offset from UTC in hours. */
export const mapTimezone: Record<string, string | undefined> = { ...NAMED, ...FIXED, ...ZERO };

/*
 * Groups event buffs more coarsely than WorldMapEventBuffIconType; Max is one above the last
 * category, so it counts None too.
 */
namespace Vantoria.Game.Core.Enums.Stages;

public enum WorldMapEventBuffLargeCategory
{
    None = 0,
    Drop = 1,
    Exp = 2,
    Cost = 3,
    Crown = 4,
    EX_Battle = 5,
    Other = 6,
    technical_1 = 7,
    technical_2 = 8,
    zubo_wait = 9,
    limit_trans = 10,
    Limit_party = 11,
    clear_time = 12,
    element_1 = 13,
    element_2 = 14,
    Max = 15,
}

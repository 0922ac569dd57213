/*
 * Numbers the icons apart from WorldMapEventBuffLargeCategory: exp is 6 here but Exp is 2 there,
 * so a cast between them picks the wrong entry.
 */
namespace Vantoria.Game.Core.Enums.Stages;

public enum WorldMapEventBuffIconType
{
    none = 0,
    gold = 1,
    jewel = 2,
    platinum = 3,
    material = 4,
    rainbow = 5,
    exp = 6,
    cost = 7,
    crown = 8,
    ex_battle = 9,
    other = 10,
    technical_1 = 11,
    technical_2 = 12,
    zubo_wait = 13,
    limit_trans = 14,
    Limit_party = 15,
    clear_time = 16,
    ex_boss_onoff = 17,
    element_1 = 18,
    element_2 = 19,
    max = 20,
}

namespace Vantoria.Game.Core.Enums.Things;

/// <summary>
/// Item ids of collaboration weapons with special skills; the controllers of those units compare their equipped weapon with them.
/// </summary>
public enum ItemID
{
    None = 0,
    ToaruShititenShititou = 50451,
    FateExcalibur = 10650,
    FateCaladbolg = 10651,
    Eva1st_PositronRifle = 129550,
    Eva0th_N2Missile = 219550,
    FateGaeBolg = 30551,
    Masou_Sayaka = 10454,
    Masou_Kyoko = 30452,
    Masou_Mami = 120453,
    MisakaMikotoCoin = 440550,
    FairyTailAquariusKey = 440551,
    ReliefBow = 20651,
    SevenSinLizSword = 10652,
    SevenSinGroundGladius = 170650,
    Eva2nd_ThunderSpear = 10653,
    MagiAlibabaAmonSword = 10654,
    MagiAladdinAladdinStaff = 40650,
    ReZeroRemMorningStar = 170651,
    ManeuverGear3DForVudaz = 50650,
    ManeuverGear3DForDirivi = 150650,
    ManeuverGear3DForArmin = 10657,
    SevenSinAldan = 110650,
    SevenSinRhitta = 170652,
}

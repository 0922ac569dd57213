namespace Vantoria.Game.Screens.Casino.Show;

/// <summary>The pictures on the drums; only their numbers count.</summary>
public enum SLOT_SYMBOL
{
    SS_INTO_SYMBOL = 1,
    SS_HERME = 2,
    SS_GAUGAU = 3,
    SS_PATAPATA = 4,
    SS_HACHI = 5,
    SS_HANA = 6,
    SS_DONGURI = 7,
    SS_HIGH_HEELED = 8,
    SS_NONE = 9,
}

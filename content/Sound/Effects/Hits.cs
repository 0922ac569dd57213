using static Vantoria.Content.Sound.Effect;
using static Vantoria.Content.Sound.Mixing;

namespace Vantoria.Content.Sound;

/// <summary>Every hit gives a little sound back to the isles: something soft is struck, and something in it rings.</summary>
internal static class Hits
{
    static readonly string[] high = ["G5", "A5", "D6"], middle = ["G4", "A4", "D5"], low = ["D4", "G4", "E4"], deep = ["D3", "G3", "E3"];

    static readonly string[] bonuses = ["D5", "E5", "G5", "A5", "B5", "D6"];

    static float[] Wool(float force) => Mix(
        Drums.Felt(0, force).Until(0.22f, 0.16f).Db(-7),
        Drums.Frame(0, force).Db(-3),
        Sweep(0.07f, 1900, 700, top: 0.1f, width: 1.2f).Db(Decibels(force)));

    /// <summary>Rings that run outwards, as the eye sees them.</summary>
    static float[] Rings(string notes, float apart) => Mix(
        Strike(Bell.Hand, notes, 0.85f, apart),
        Strike(Bell.Little, notes, 0.5f, apart).Later(apart / 2).Db(-10));

    public static IEnumerable<Effect> All() =>
    [
        .. Takes(3, "P_SE_Hit_Light", -21, 0.6f, take => Mix(
            Wool(0.6f),
            Strike(Bell.Little, high[take]),
            Strike(Bell.Hand, middle[take], 0.5f).Db(-8))),
        .. Takes(3, "P_SE_Hit_Heavy", -19, 1, take => Mix(
            Wool(1),
            Strike(Bell.Hand, middle[take], 0.9f),
            Strike(Bell.Great, low[take], 0.6f).Db(-5),
            Strike(Plucked.Bass, deep[take], 1).Db(-6))),
        .. Takes(2, "P_SE_Hit_Critical", -17, 1.5f, take => Mix(
            Wool(1),
            Drums.Felt(0, 1).Later(0.03f).Db(-3),
            Rings(take == 0 ? "G4 D5 G5 B5" : "E4 B4 E5 G5", apart: 0.028f),
            Strike(Bell.Great, take == 0 ? "G3" : "E3", 0.8f).Db(-3))),
        .. Takes(2, "P_SE_Hit_Weak", -18, 1.2f, take => Mix(
            Wool(0.9f),
            Rings(take == 0 ? "D5 G5 E5 A5" : "D5 G5 B5 D6", apart: 0.055f))),
        .. Takes(2, "P_SE_Hit_Blocked", -22, 0.5f, take => Mix(
            Wool(0.7f).Below(900),
            Strike(WoodBars.Play, low[take], 0.8f),
            Drums.Clack(0, 0.6f).Db(-3))),

        // The sound that one of the Hush had swallowed comes out: muffled first, then free.
        .. Takes(3, "P_SE_Hush_Gone", -20, 1.4f, take => Mix(
            Wool(0.7f),
            Sweep(0.35f, 300, 2100, top: 0.7f, width: 0.4f).Db(-4),
            Strike(Bell.Hand, take switch { 0 => "G4 D5 G5", 1 => "A4 E5 A5", _ => "B4 E5 B5" }, 0.6f, apart: 0.07f).Later(0.12f))),

        // A skill begins: of wood, flame or water, but always upwards.
        .. Takes(3, "P_SE_Skill", -21, 0.6f, take => Mix(
            Sweep(0.25f, 500, 2600, top: 0.8f).Db(-7),
            Strike(take switch { 0 => WoodBars.Play, 1 => Plucked.Harp, _ => MusicBox.Play }, "G4 D5 G5", 0.8f, apart: 0.04f))),

        // Breath is drawn before a blow.
        new("P_SE_Threat", -24, 0.6f, () => Mix(
            Sweep(0.42f, 180, 900, top: 0.9f),
            Strike(Plucked.Bass, "E3", 0.7f).Db(-4))),
        // Something big comes: twice the lowest bell.
        new("P_SE_Warning", -19, 1, () => Mix(
            Strike(Bell.Great, "E3 B3", 0.9f, apart: 0.2f),
            Drums.Felt(0, 0.8f))),

        new("P_SE_Heal", -20, 1.2f, () => Mix(
            Strike(Plucked.Harp, "G4 B4 D5 G5", 0.5f, apart: 0.075f),
            Strike(MusicBox.Play, "B5 D6 G6", 0.4f, apart: 0.1f).Later(0.3f).Db(-4),
            Strike(Bellows.Play, "G4", 0.5f).Db(-6))) { Room = -9 },
        new("P_SE_Buff", -20, 1.2f, () => Mix(
            Sweep(0.35f, 500, 2300, top: 0.6f).Db(-8),
            Strike(WoodBars.Play, "D4 G4 A4 D5", apart: 0.05f),
            Strike(Bell.Hand, "D5", 0.6f).Later(0.2f))),
        // One for each member, a tenth of a second apart: together they are a tune.
        .. Takes(bonuses.Length, "P_SE_Bonus", -24, 0.9f, take => Mix(
            Strike(Plucked.Harp, bonuses[take], 0.6f),
            Strike(Bell.Little, bonuses[take], 0.4f).Db(-8))),
        new("P_SE_Debuff", -21, 1.2f, () => Mix(
            Sweep(0.4f, 1500, 300, top: 0.2f).Db(-8),
            Strike(WoodBars.Play, "D4 B3 A3 E3", apart: 0.075f),
            Strike(Bellows.Play, "E3", 0.5f).Db(-4))),
    ];
}

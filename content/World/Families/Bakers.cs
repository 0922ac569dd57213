using Vantoria.Content.Art.Clothing;
using Vantoria.Content.Art.Figures;
using Vantoria.Content.Motion;
using Vantoria.Game.Battle.Families.Bakers;
using static Vantoria.Content.Art.Clothing.Clothes;
using static Vantoria.Content.Art.Clothing.Dressed;
using static Vantoria.Content.Art.Clothing.HairCuts;
using static Vantoria.Content.Art.Clothing.InTheHand;
using static Vantoria.Content.Art.Clothing.OnTheHead;
using static Vantoria.Content.Motion.Habit;
using static Vantoria.Content.Motion.Stances;
using static Vantoria.Content.World.Attribute;
using static Vantoria.Content.World.Growth;
using static Vantoria.Content.World.Role;
using static Vantoria.Content.World.SkillPattern;
using static Vantoria.Content.World.SkillVerb;

namespace Vantoria.Content.World.Families;

/// <summary>Bakers from the Honeycomb Moon.</summary>
internal static class Bakers
{
    public static readonly Family Family = Family.OfGuests("Bakers", Blow.Pour,
    [
        new(901, ("Honeydew", "ハニデュ"), ("Honey pourer", "蜜注ぎ"), Flame, 4, Slow, ("Honey Dipper", "蜜のさじ"), ("All at Once", "いちどに流れて"), Blast, Drop)
        { Look = As(Build.Tall, Faces.Dreamy, new(0xC8703A, 0xF0C85A, 0x7A4A34, Dye.Fair, 0xC8842E), Manner.Tall.In(AtEase, Sway), Dipper, Gown(.16f), HoneyPot) },
        new(902, ("Crumb", "クラム"), ("Biscuit guard", "ビスケットの番人"), Wood, 4, Tough, ("Round Biscuit", "丸いビスケット"), ("A Crumb for Each", "ひとかけずつ"), Shove, Guard)
        { Look = As(Build.Round, Faces.Stern, new(0xE0A45C, 0x6A8AB0, 0xC8503A, Dye.Rosy, 0x7A4A2E), Manner.Round.In(Ready, Count), Biscuit, Smock, Curls) },
    ]).PlayedBy(By<QorHeroPlayerBattleController>(Crusted));

    /// <summary>Light blows do not even chip the crust; each hard one takes a layer.</summary>
    static void Crusted(QorHeroPlayerBattleController unit, UnitDef who)
    {
        (unit.useFlight, unit.enableSoulGem, unit.Landing.fieldOutRecovery) = (false, false, true);
        (unit.useShield, unit.startShieldCount, unit.shieldPower) = (true, 3, 60);
    }
}

using Vantoria.Content.Art.Clothing;
using Vantoria.Content.Art.Figures;
using Vantoria.Content.Motion;
using Vantoria.Content.Skills.Crafts;
using static Vantoria.Content.Art.Clothing.AroundTheBody;
using static Vantoria.Content.Art.Clothing.Clothes;
using static Vantoria.Content.Art.Clothing.Dressed;
using static Vantoria.Content.Art.Clothing.HairCuts;
using static Vantoria.Content.Art.Clothing.InTheHand;
using static Vantoria.Content.Art.Clothing.OnTheBack;
using static Vantoria.Content.Art.Clothing.OnTheHead;
using static Vantoria.Content.Art.Clothing.WholeShapes;
using static Vantoria.Content.Motion.Habit;
using static Vantoria.Content.Motion.Stances;
using static Vantoria.Content.World.Attribute;
using static Vantoria.Content.World.Growth;
using static Vantoria.Content.World.Role;
using static Vantoria.Content.World.SkillPattern;
using static Vantoria.Content.World.SkillVerb;

namespace Vantoria.Content.World.Families;

/// <summary>Marsh birds with seats in the Reed Parliament. They come when it does not sit.</summary>
internal static class ReedParliament
{
    public static readonly Family Family = Family.OfGuests("ReedParliament", Blow.Peck,
    [
        new(317, ("Coot", "クート"), ("Pond ferryman", "池の渡し守"), Water, 1, Tough, ("Pond Paddle", "池の櫂"), ("Paddle Through", "こぎ抜け"), Line)
        { Look = Whole(Build.Round, Faces.Stern, new(0x4A4860, 0x6AA07A, 0xF0C85A), Manner.Round.In(AtEase, Drip), Paddle, WholeShapes.Coot), Plays = By<QorBC317BattleController>(EatsSweets), MoreSkills = SmallTrades.Sweets },
        new(323, ("Bittern", "ビターン"), ("Reed crier", "葦の触れ役"), Wood, 1, Slow, ("Reed Horn", "葦のらっぱ"), ("Boom", "ぼおん"), Blast)
        { Look = Whole(Build.Tall, Faces.Stern, new(0xC8A860, 0x6A8A4A, 0xA8603A), Manner.Tall.In(AtEase, Sway), ReedHorn, WholeShapes.Bittern), Plays = By<QorBC323BattleController>(EatsSweets), MoreSkills = SmallTrades.Sweets },
    ]);

    static void EatsSweets(SweetToothBattleController bird, UnitDef who) => bird.tapPowerUpSkillNames = bird.normalPowerUpSkillNames = who.SkillNames("Grown");
}

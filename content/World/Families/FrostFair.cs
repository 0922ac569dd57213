/*
 * Lists the eight companions of the fair and the rules that runners bring with them. Each row goes
 * through Slides, which binds the controller type, writes the shared values, and then calls the
 * row's own method from Ice, if it has one. MoreSkills names the skills that go with that method.
 * On the side of looks, seven rows wear Runners and Skate has her LongBlade instead, so the shared
 * battle rules and the drawn runners are kept in step by hand.
 */
using Vantoria.Content.Art.Clothing;
using Vantoria.Content.Art.Figures;
using Vantoria.Content.Motion;
using Vantoria.Content.Skills.Crafts;
using Vantoria.Game.Battle.Families.FrostFair;
using static Vantoria.Content.Art.Clothing.AroundTheBody;
using static Vantoria.Content.Art.Clothing.Clothes;
using static Vantoria.Content.Art.Clothing.Dressed;
using static Vantoria.Content.Art.Clothing.FamilyMarks;
using static Vantoria.Content.Art.Clothing.HairCuts;
using static Vantoria.Content.Art.Clothing.InTheHand;
using static Vantoria.Content.Art.Clothing.OnTheIce;
using static Vantoria.Content.Motion.Habit;
using static Vantoria.Content.Motion.Stances;
using static Vantoria.Content.World.Attribute;
using static Vantoria.Content.World.Growth;
using static Vantoria.Content.World.SkillPattern;
using static Vantoria.Content.World.SkillVerb;

namespace Vantoria.Content.World.Families;

/// <summary>The Frost Fair on the frozen river, where everything stands on runners.</summary>
internal static class FrostFair
{
    /// <summary>
    /// A copy of Build.Round with another chest, so Build.Round itself stays as it is for other
    /// families. It must be declared before Family, since static fields are filled in the order of
    /// the text and the first row already reads it.
    /// </summary>
    static readonly Build tub = Build.Round with { Chest = .56f };

    /// <summary>
    /// The type in Slides must descend from QorFatePlayerBattleController, and the method from Ice
    /// must accept that type, so a wrong pair is found by the compiler. Skewer passes no method and
    /// plays with the shared values alone, though his fans still come from MoreSkills. Icicle is
    /// the only one with a Body, Ice.HasCoat, which belongs with Ice.ThrowsCoat: a change to her
    /// coat touches both.
    /// </summary>
    public static readonly Family Family = Family.OfGuests("FrostFair", Blow.Glide,
    [
        new(218, ("Flurry", "フラリー"), ("Snow shaker", "雪ふらし"), Water, 2, Swift, ("Ice Mallet", "氷の木槌"), ("Here, There and There", "ここ、そこ、あそこ"), Rain)
        {
            // Two changes lie on top of each other here: tub sets the chest to .56, this sets the
            // legs to .46, and the rest is still Build.Round. That is why the stance comes from
            // Manner.Round.
            Look = As(tub with { Legs = .46f }, Faces.Merry, new(0xA8D8F0, 0x5A7AB8, 0x9A5A44, Dye.Fair, 0xE8D8B0), Manner.Round.In(AtEase, Twirl),
                Mallet, Tights, Bob, SnowGlobe, Runners),
            Plays = Slides<QorFateCasterPlayerBattleController>(Ice.Whirls),
            MoreSkills = Ice.Whirl,
        },
        new(235, ("Skate", "スケート"), ("Line drawer", "線引き"), Wood, 3, Swift, ("Spare Runner", "予備の刃"), ("One Long Line", "長い一本の線"), Line)
        {
            Look = As(Build.Common, Faces.Bold, new(0x5AAE7A, 0xE8F0F4, 0xE0705A, Dye.Tan, 0x4A2E2A), Manner.Common.In(Spread, Twirl), SpareRunner,
                Gown(.20f, 0), Braids, LongBlade),
            Plays = Slides<QorFateLancerPlayerBattleController>(Ice.Skates),
            MoreSkills = Ice.Lines,
        },
        new(234, ("Sirocco", "シロッコ"), ("Chestnut seller", "焼き栗売り"), Flame, 2, Strong, ("Chestnut Scoop", "栗すくい"),
            ("Mind Your Fingers", "やけどに注意"), Blast, Drop)
        {
            Knows = Craft.Stoking,
            Look = As(Build.Broad, Faces.Merry, new(0xE8703E, 0x4A6A8A, 0xF6CE6A, Dye.Brown, 0x3A2A2A), Manner.Broad.In(Ready, Stretch), Scoop, Suit,
                Whiskers, Runners, StoveWithSail),
            Plays = Slides<QorFateAssasinPlayerBattleController>(Ice.SellsHot),
            MoreSkills = Ice.Slides,
        },
        new(220, ("Whittle", "ホイットル"), ("Carver", "木彫り"), Wood, 2, Even, ("Wooden Knife", "木のナイフ"), ("Just the Thing", "ちょうどいいもの"), Blast, Drop)
        {
            Look = As(Build.Small, Faces.Dreamy, new(0xC8904A, 0x4E8A6A, 0xD85A4A, Dye.Rosy, 0x8A5A34), Manner.Small.In(AtEase, Polish), WoodenKnife,
                Smock, Crop, Runners, Shavings),
            Plays = Slides<QorFateShirouPlayerBattleController>(Ice.Carves),
            MoreSkills = Ice.Carvings,
        },
        new(216, ("Bruin", "ブルイン"), ("Dancing bear", "踊る熊"), Flame, 3, Tough, ("Tambourine", "タンバリン"), ("Three Times Over", "三回宙返り"), Blast)
        {
            Look = As(Build.Broad, Faces.Shy, new(0xA8603E, 0x4E9AA8, 0xF0B0A0, Dye.Fair, 0x6A4A2E), Manner.Broad.In(Proud, Sway), Tambourine,
                Tights, BearSuit, Runners),
            Plays = Slides<QorFateBerserkerPlayerBattleController>(Ice.TurnsThrice),
            MoreSkills = Ice.Somersaults,
        },
        new(219, ("Skewer", "スキュア"), ("Griller", "串焼き屋"), Flame, 3, Swift, ("Roasting Skewer", "焼き串"), ("Done on All Sides", "まんべんなく"), Homing)
        {
            Knows = Craft.Stoking,
            Look = As(Build.Tall, Faces.Sly, new(0xD8703A, 0x5A6A4A, 0xF0C05A, Dye.Olive, 0x2E2A3A), Manner.Tall.In(Proud, Count), RoastingSkewer,
                Smock, Whiskers, Runners, SkewerFan),
            Plays = Slides<QorFateGilgameshPlayerBattleController>(),
            MoreSkills = Ice.Fans,
        },
        new(215, ("Snowball", "スノーボール"), ("Slinger", "雪玉投げ"), Water, 2, Strong, ("Scarf Sling", "マフラーの投石ひも"), ("Many", "たくさん"), Rain, Drop)
        {
            Look = As(Build.Small, Faces.Winking, new(0x4E8AD0, 0xE8607E, 0xF6DE8A, Dye.Rosy, 0xD8844A), Manner.Small.In(Ready, Hop), ScarfSling,
                Suit, Curls, Runners, GreatSnowball),
            Plays = Slides<QorFateArcherPlayerBattleController>(Ice.Throws),
            MoreSkills = Ice.GreatSnowball,
        },
        new(214, ("Icicle", "アイシクル"), ("Eaves girl", "軒先の娘"), Water, 3, Even, ("Long Icicle", "長いつらら"), ("Off With It", "脱ぎすてて"), Ring)
        {
            Look = As(Build.Tall, Faces.Stern, new(0x8AC8E8, 0x6A6AA8, 0xF0A07A, Dye.Fair, 0xF0F4F8), Manner.Tall.In(AtEase, LookAbout), LongIcicle,
                Smock, Bob, Runners, IceCrown),
            Plays = Slides<QorFateSaberPlayerBattleController>(Ice.ThrowsCoat),
            MoreSkills = Ice.Coats,
            Body = Ice.HasCoat,
        },
    ]);

    /// <summary>Companions on runners are thrown back less, and stay on the ground.</summary>
    static Role Slides<T>(Action<T, UnitDef>? set = null) where T : QorFatePlayerBattleController => Role.By<T>((unit, who) =>
    {
        (unit.useFlight, unit.cutReflectDamage, unit.cutRate) = (false, true, 40);
        // 0 means that the companion has no weapon of their own; the number is read only when
        // there is a weapon. The offset below is given only to units that are a FairRunner. This
        // is tested while running, because T promises no more than the common base class, and
        // another unit goes without the offset and without an error.
        unit.mySpecialWeapon = who.OwnWeapon != null ? who.OwnWeaponId : 0;
        // In front of all other units while they fly.
        if (unit is FairRunner runner)
            runner.m_MoveAvatarModelOffsetX = 3;
        // Last, so that a method from Ice finds the shared values in place and can replace them,
        // for example the cut rate of 40. Without a method nothing is called.
        set?.Invoke(unit, who);
    });
}

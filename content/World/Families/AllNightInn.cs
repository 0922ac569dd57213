/*
 * Describes the eight guests of one family: who they are, how they look and how they fight. Each
 * takes a battle controller through Plays, which pairs the controller's type with a callback that
 * receives the unit and its definition and sets the unit up. Seven go through Lodges, which first
 * gives the unit the inn's buff and then runs the guest's own step; Handy goes through By and sets
 * the same buff himself. Extra skills and changes to the body come from Lodging, OddJobs and
 * RoleSkills.
 */
using Vantoria.Content.Art.Clothing;
using Vantoria.Content.Art.Figures;
using Vantoria.Content.Motion;
using Vantoria.Content.Skills.Crafts;
using Vantoria.Game.Battle.Families.AllNightInn;
using static Vantoria.Content.Art.Clothing.Clothes;
using static Vantoria.Content.Art.Clothing.Dressed;
using static Vantoria.Content.Art.Clothing.FamilyMarks;
using static Vantoria.Content.Art.Clothing.HairCuts;
using static Vantoria.Content.Art.Clothing.InnRooms;
using static Vantoria.Content.Art.Clothing.InTheHand;
using static Vantoria.Content.Art.Clothing.OnTheBack;
using static Vantoria.Content.Art.Clothing.OnTheHead;
using static Vantoria.Content.Motion.Habit;
using static Vantoria.Content.Motion.Stances;
using static Vantoria.Content.World.Attribute;
using static Vantoria.Content.World.Growth;
using static Vantoria.Content.World.Role;
using static Vantoria.Content.World.SkillPattern;
using static Vantoria.Content.World.SkillVerb;

namespace Vantoria.Content.World.Families;

/// <summary>The All-Night Inn, where there is always one more guest.</summary>
internal static class AllNightInn
{
    /// <summary>
    /// Has to stay above Family, whose initialiser reads it for Kettle while the fields are filled
    /// in order. The with expression makes a copy, so Build.Round stays as it is for whoever else
    /// uses it.
    /// </summary>
    static readonly Build tub = Build.Round with { Chest = .56f };

    /// <summary>
    /// The first number of a guest is the job number. Ostler's 346 is written a second time in his
    /// Body callback, so the two have to be changed together.
    /// </summary>
    public static readonly Family Family = Family.OfGuests("AllNightInn", Blow.Deal,
    [
        new(347, ("Doze", "ドーズ"), ("Long sleeper", "寝ぼすけ"), Water, 1, Tough, ("Hotel Pillow", "宿の枕"), ("Slept Through It", "寝すごした"), TimeStop, Still)
        {
            Look = As(Build.Small, Faces.Sleepy, new(0x6A8AD0, 0xE8A0A8, 0xF6BE3E, Dye.Fair), Manner.Small.In(AtEase, CurlUp), Pillow,
                Gown(.14f, .06f), BedCap, RoomKey),
            Plays = Lodges<QorFerrisPlayerBattleController>((unit, who) =>
            {
                // Winks uses the same word "Wakes"; it is who that tells Wards.Own which guest is
                // meant. The skills come from MoreSkills, Lodging.Wakes here and
                // Lodging.WakesWithPost there.
                unit.Waking.reviveSkillName = Wards.Own(who, "Wakes");
                unit.Waking.reviveIntervalTime = .3f;
                // Only Doze gets this setting. Winks, who is woken with the same interval, keeps
                // the steps of another controller.
                unit.m_StepSetting = QorFerrisPlayerBattleController.StepSetting.DisableBackStep;
            }),
            MoreSkills = Lodging.Wakes,
        },
        new(271, ("Griddle", "グリドル"), ("Night cook", "夜の料理番"), Flame, 2, Strong, ("Spatula", "フライ返し"), ("Another One", "もう一枚"), Ring, Deal)
        {
            Knows = Craft.Stoking,
            Look = As(Build.Common, Faces.Winking, new(0x5A5A78, 0xE87A3A, 0xC83A4A, Dye.Brown, 0x3A2430), Manner.Common.In(Spread, FanSelf), Spatula,
                Smock, Kerchief, RoomKey, Pans),
            Plays = Lodges<QorRemPlayerBattleController>(Lodging.Serves), MoreSkills = Lodging.Pans, Body = Skills.RoleSkills.Embers,
        },
        new(272, ("Kettle", "ケトル"), ("Tea boiler", "湯わかし"), Flame, 1, Tough, ("Tea Cup", "茶わん"), ("It Whistles First", "まず笛が鳴る"), Blast)
        {
            Knows = Craft.Stoking,
            Look = As(tub with { Chest = .50f }, Faces.Stern, new(0xE8A04A, 0x9A4A3A, 0x5A3A3A, Dye.Rosy, 0x9A4A2E), Manner.Round.In(AtEase, Rock),
                Cup, Tights, Crop, AroundTheBody.Kettle, Lid),
            Plays = Lodges<QorRamPlayerBattleController>(Lodging.Whistles), MoreSkills = Lodging.Steam, Body = Lodging.Boils,
        },
        new(346, ("Ostler", "オスラー"), ("Night porter", "夜番"), Wood, 3, Even, ("Inn Knocker", "戸たたき"), ("Room for One More", "もうひとり泊まれます"), Blast)
        {
            Look = As(Build.Tall, Faces.Merry, new(0x4A6A9A, 0x5A4A7A, 0xE0A03A, Dye.Tan, 0xD8D0C8), Manner.Tall.In(Proud, Bow), Knocker, Suit,
                Whiskers, RoomKey, ThreeLanterns),
            Plays = Lodges<QorWilhelmPlayerBattleController>(Lodging.KnocksHarderOnGreatDoors), MoreSkills = Lodging.Doors,
            Body = body => Lodging.HasDoors(body, 346),
        },
        new(269, ("Forty Winks", "ウィンクス"), ("Sleepwalker", "寝ながら歩く人"), Wood, 2, Strong, ("Bed Post", "寝台の柱"), ("That, Too", "それも寝すごした"), Shove, Drop)
        {
            Look = As(Build.Broad, Faces.Dreamy, new(0x5E9A8A, 0xE8D0A0, 0xB0703E, Dye.Olive, 0x4A3A2E), Manner.Broad.In(Leaning, Yawn), BedPost,
                Suit, Curls, RoomKey, BedEnd),
            Plays = Lodges<QorSubaruPlayerBattleController>((unit, who) =>
            {
                unit.Waking.reviveSkillName = Wards.Own(who, "Wakes");
                unit.Waking.reviveIntervalTime = .3f;
            }), MoreSkills = Lodging.WakesWithPost,
        },
        new(270, ("Eiderdown", "アイダーダウン"), ("Featherbed keeper", "羽ぶとん番"), Water, 3, Swift, ("Bolster", "長枕"),
            ("Nobody Here but Feathers", "羽しかいない"), Rain, Close)
        {
            Knows = Craft.Sewing,
            Look = As(Build.Common, Faces.Shy, new(0xF0A0B0, 0x8AA8D8, 0xF6C85A, Dye.Fair, 0xE8C88A), Manner.Common.In(AtEase, Sway), Bolster,
                Gown(.16f, .08f), Braids, FeatherBed, SoftPillow),
            Plays = Lodges<QorEmiliaPlayerBattleController>(Lodging.Floats),
        },
        new(273, ("Trolley", "トロリー"), ("Tea trolley", "お茶のワゴン"), Flame, 2, Swift, ("Tea Pot", "急須"), ("The Cups Stay", "茶わんは立ったまま"), Line, Dash)
        {
            Look = As(Build.Small with { Chest = .56f }, Faces.Amazed, new(0xE86A5A, 0x5AA8A0, 0xC8844A, Dye.Rosy, 0x8A4A2E),
                Manner.Small.In(Ready, Peek), TeaPot, Tights, Bun, TeaTrolley),
            Plays = Lodges<QorMimiPlayerBattleController>(),
        },
        // The strongest of all, and therefore the rarest.
        new(348, ("Handy", "ハンディ"), ("Odd-job man", "便利屋"), Wood, 4, Strong, ("Work Glove", "作業手袋"), ("Whatever Leans There", "そこに立てかけてあるもの"), Blast)
        {
            Look = As(Build.Tall, Faces.Bright, new(0xF2B23A, 0x4E7AA8, 0xD8503F, Dye.Brown, 0x3A2A2E), Manner.Tall.In(Ready, LookAbout),
                ToyBox.WorkGlove, Smock, Curls, ToyBox.EmptyToolBelt, RoomKey, ToyBox.GreatPencil),
            Plays = By<QorReinhardPlayerBattleController>((unit, who) =>
            {
                // By does not set the buff as Lodges does, so without this line Handy would be the
                // one guest who gets none from here.
                unit.specialBuffAbilityDatas = AtHome;
                OddJobs.Works(unit, who);
            }), MoreSkills = OddJobs.Jobs, Body = OddJobs.LeansThere,
        },
    ]);

    /// <summary>At the inn nobody falls at one blow, and the battle says so when it begins.</summary>
    static List<PlaceBuff> AtHome => [new() { AreaId = Stages.InnPlace, Type = QorNpcBuff.Types.ReZeroFavorOfWitch }];

    /// <summary>
    /// Wraps By for guests whose controller derives from QorReZeroPlayerBattleContoroller; another
    /// type does not compile here and has to use By directly, repeating the buff. The argument more
    /// is the guest's own setup and may be left out, as Trolley does.
    /// </summary>
    static Role Lodges<T>(Action<T, UnitDef>? more = null) where T : QorReZeroPlayerBattleContoroller => By<T>((unit, who) =>
    {
        // AtHome builds a new list each time it is read, so no two units share one, and a change
        // to the list of one does not reach another.
        unit.specialBuffAbilityDatas = AtHome;
        // Runs after the buff is set, so a guest's own step finds the list in place and has the
        // last word on it.
        more?.Invoke(unit, who);
    });
}

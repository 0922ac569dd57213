/*
 * Lists the nine puppets of the theatre and the setup that they share in battle. Each look ends
 * with Folding, and each row goes through Acts, which binds the controller type to the row, writes
 * the values common to all puppets, and then calls the row's own method from Stagecraft, Backstage
 * or Costumes. MoreSkills gives the skills that belong to that method, so the two should be
 * changed together. A few rows also set Body.
 */
using Vantoria.Content.Art.Clothing;
using Vantoria.Content.Art.Figures;
using Vantoria.Content.Motion;
using Vantoria.Content.Skills.Crafts;
using Vantoria.Game.Battle.Families.CupboardTheatre;
using static Vantoria.Content.Art.Clothing.AroundTheBody;
using static Vantoria.Content.Art.Clothing.Clothes;
using static Vantoria.Content.Art.Clothing.Dressed;
using static Vantoria.Content.Art.Clothing.FamilyMarks;
using static Vantoria.Content.Art.Clothing.HairCuts;
using static Vantoria.Content.Art.Clothing.InTheHand;
using static Vantoria.Content.Art.Clothing.OnTheBack;
using static Vantoria.Content.Art.Clothing.StageHands;
using static Vantoria.Content.Motion.Habit;
using static Vantoria.Content.Motion.Stances;
using static Vantoria.Content.World.Attribute;
using static Vantoria.Content.World.Growth;
using static Vantoria.Content.World.Role;
using static Vantoria.Content.World.SkillPattern;
using static Vantoria.Content.World.SkillVerb;

namespace Vantoria.Content.World.Families;

/// <summary>The Cupboard Theatre: puppets that travel in a cupboard. A waiting companion is folded into a small box with a handle.</summary>
internal static class CupboardTheatre
{
    /// <summary>
    /// Only the head differs from Build.Tall, at four fifths of its size; "with" makes a copy, so
    /// the tall puppets keep theirs. It has to stand above Family: static fields are filled from
    /// top to bottom, and the row of Curtsey would otherwise read it before it has a value.
    /// </summary>
    static readonly Build slight = Build.Tall with { Head = Build.Tall.Head * .80f };

    /// <summary>
    /// No row calls By itself, because a puppet bound without Acts would miss the skills for
    /// opening and shutting, the weapon number and the preview that starts with the box.
    /// Stagecraft.Lid serves two rows, Limelight and Encore, so a change to it reaches both. The
    /// rows do not stand in the order of their numbers; look for a free number in the other
    /// families too.
    /// </summary>
    public static readonly Family Family = Family.OfGuests("CupboardTheatre", Blow.FoldOut,
    [
        new(67, ("Prompt", "プロンプト"), ("Prompter", "せりふ係"), Water, 3, Slow, ("Thick Book", "厚い台本"), ("Nobody Turns a Page", "頁をめくるな"), TimeStop, Still)
        {
            // Folding comes last because it is called on the finished look, with all clothes
            // already in it. A row without it would be the only puppet here that does not fold.
            Look = As(Build.Small, Faces.Shy, new(0x4E9AB8, 0x6A5A8A, 0xE8A84A, Dye.Rosy, 0x9A94A6), Manner.Small.In(AtEase, Peek), Book, Suit,
                Whiskers, Valance, Shell).Folding(),
            Plays = Acts<QorZedarePlayerBattleController>(Stagecraft.GoesRound),
            MoreSkills = Stagecraft.RoundTheStage,
        },
        new(69, ("Trapdoor", "トラップドア"), ("Stage villain", "舞台の悪役"), Flame, 3, Swift, ("Stage Hatch", "奈落の戸"), ("Up Behind You", "うしろから"), Leap)
        {
            Look = As(Build.Tall, Faces.Sly, new(0x5A3A7E, 0x8A8EB8, 0xE8A03A, Dye.Fair, 0x2A2234), Manner.Tall.In(Ready, Peek), Hatch, Suit, Crop,
                Valance, HighCollar).Folding(),
            Plays = Acts<QorSayakaPlayerBattleController>(Stagecraft.ByTheHatch),
            MoreSkills = Stagecraft.Hatches,
        },
        new(233, ("Curtsey", "カーツィ"), ("Leading lady", "主演女優"), Water, 3, Even, ("Silk Fan", "絹の扇"), ("One Deep Curtsey", "深いおじぎ"), TimeStop, Still)
        {
            Look = As(slight, Faces.Dreamy, new(0xE8709A, 0xE8709A, 0xC8384A, Dye.Fair, 0xE8C070), Manner.Tall.In(Spread, Bow), Fan, Gown(.02f, 0),
                Bun, Valance, Tent(1.10f)).Folding(),
            Plays = Acts<QorMeganeZedarePlayerBattleController>(Stagecraft.Curtseys),
            MoreSkills = Stagecraft.Springs,
            Body = Stagecraft.KnowsHerPart,
        },
        new(232, ("Stub", "スタブ"), ("Ticket seller", "切符売り"), Wood, 1, Even, ("Roll of Tickets", "切符の巻き"), ("Torn to Birds", "ちぎれて鳥に"), Rain)
        {
            Look = As(Build.Common with { Chest = .50f }, Faces.Winking, new(0xC8384A, 0x3E8A86, 0xE8A850, Dye.Olive, 0x5A3A2A),
                Manner.Common.In(AtEase, Count), Tickets, Tights, Whiskers, Booth).Folding(),
            Plays = Acts<QorNagisaPlayerBattleController>(Backstage.Tears),
            MoreSkills = Backstage.Birds,
        },
        new(245, ("Limelight", "ライムライト"), ("Spotlight", "舞台の灯"), Flame, 2, Strong, ("Coloured Glass", "色ガラス"), ("The Thin Spot", "薄いところ"), Line)
        {
            Look = Whole(Build.Tall with { Legs = .62f, Torso = .46f }, Faces.Amazed, new(0x4A7A78, 0xE8A83A, 0xF6EFDD),
                Manner.Tall.In(Leaning, LookAbout), Glass, WholeShapes.Limelight).Folding(),
            Body = Skills.RoleSkills.Swivel,
            Plays = Acts<QorRibbonZedarePlayerBattleController>(Backstage.Shines),
            MoreSkills = Stagecraft.Lid,
        },
        new(231, ("Tulle", "チュール"), ("Wardrobe mistress", "衣装係"), Water, 2, Even, ("Dress Fan", "衣装の扇"), ("Empty Costumes", "中身のない衣装"), Homing)
        {
            Knows = Craft.Sewing,
            Look = As(Build.Common, Faces.Amazed, new(0xE86A8A, 0x6A6AB0, 0xF0B04A, Dye.Rosy, 0xC8703A), Manner.Common.In(Spread, Twirl), Fan,
                Gown(.14f), Bun, Valance, OnTheBack.Wardrobe).Folding(),
            Plays = Acts<QorDevilZedarePlayerBattleController>(Costumes.LetsThemOut),
            MoreSkills = Costumes.Wardrobe,
        },
        new(71, ("Encore", "アンコール"), ("Flower thrower", "花束の投げ手"), Flame, 1, Strong, ("Thrown Flowers", "投げられた花束"), ("Thrown Back", "お返しの花"), Blast)
        {
            Look = As(Build.Small, Faces.Merry, new(0xF0708A, 0x4A4A6A, 0x8A6AD0, Dye.Tan, 0x3A2A2E), Manner.Small.In(Proud, Bow), Bouquet, Suit,
                Crop, Valance).Folding(),
            Plays = Acts<QorUMadokaPlayerBattleController>(Backstage.ThrowsFlowers),
            MoreSkills = Stagecraft.Lid,
        },
        new(68, ("Thunder Sheet", "雷板"), ("Weather maker", "天気係"), Water, 3, Strong, ("Felt Mallet", "フェルトの木槌"), ("Shaken Well", "よくふって"), Ring)
        {
            Look = As(Build.Common, Faces.Merry, new(0x8AB0D0, 0x4A5A7A, 0xF0A03A, Dye.Tan, 0xE8E0D8), Manner.Common.In(Leaning, LookAbout), Beater,
                Suit, Whiskers, Valance, StageHands.ThunderSheet).Folding(),
            Plays = Acts<QorMamiPlayerBattleController>(Backstage.Thunders),
            MoreSkills = Backstage.Weather,
            Body = Backstage.AimsAtAll,
        },
        new(70, ("Batten", "バテン"), ("Fly man", "綱元"), Wood, 2, Tough, ("Sandbag", "砂袋"), ("Down on a Rope", "綱でするする"), Blast)
        {
            Look = As(Build.Round, Faces.Stern, new(0x5A9A5E, 0x7A5A4A, 0xE8603A, Dye.Olive, 0x3A2A22), Manner.Round.In(Ready, Stretch),
                StageHands.Sandbag, Suit, Crop, Valance, Pulley, Sandbags).Folding(),
            Plays = Acts<QorKyokoPlayerBattleController>(Backstage.PullsSandbags),
            MoreSkills = Backstage.Ropes,
        },
    ]);

    /// <summary>
    /// Wraps By, so that a row names only its controller and what is special about it. T must be a
    /// Puppet, which lets the lambda reach the fields that all nine have in common.
    /// normalDamageSkillName has to be filled before this runs, as its value is copied at that
    /// moment and a later change does not follow. "Opens" and "Shuts" are asked for with every
    /// puppet, so both keys must work for each row. The row's own method runs at the end and can
    /// overrule all that was set before it, such as flight.
    /// </summary>
    static Role Acts<T>(Action<T, UnitDef> set) where T : Puppet => By<T>((unit, who) =>
    {
        (unit.useFlight, unit.soulGemDamageSkillName) = (false, unit.normalDamageSkillName!);
        (unit.changeFromGemSkillName, unit.blockSkillName) = (Wards.Own(who, "Opens"), Wards.Own(who, "Shuts"));
        // 0 stands for no weapon of their own, so OwnWeaponId is read only when OwnWeapon is
        // there.
        unit.specialWeaponId = who.OwnWeapon != null ? who.OwnWeaponId : 0;
        // In their own house the battle tells why they find more there.
        unit.majoStageTelopType = QorNpcBuff.Types.MahouSyoujo;
        // The first scene that shows a skill begins with the box.
        unit.vadiroSkillPreviewDatas = [new() { m_PreviewLoopIndex = 0, m_StandbySoulGem = true }];
        set(unit, who);
    });
}

/*
 * Gives enemies the controllers and skills of companions. Each setup looks up its companion with
 * Units.Named and hands it, with a system of the enemy's controller, to helpers such as Callers,
 * Lives, Wards and Attic. Where a setup also assigns fields of that same system, it does so after
 * the helper, so that its own values are the ones that remain. Names of units and skills are plain
 * text and have to match those the companions use.
 */
using Vantoria.Content.Skills;
using Vantoria.Content.Skills.Crafts;
using Vantoria.Content.World;
using Vantoria.Game.Battle.Families.CostumeAttic;
using Vantoria.Game.Battle.Families.FrostFair;
using Vantoria.Game.Battle.Families.Trades;
using Vantoria.Game.Battle.Units.Traits;

namespace Vantoria.Content.Art.Toys;

// Enemies with the skills of a companion whose voice they took.
internal static partial class FoeTricks
{
    /// <summary>
    /// Units are looked up inside the setups, when an entry is applied, so building the table does
    /// not need them. Where a controller wants a list by skill level, the list is filled to its
    /// full length even if the entries are equal, as with the Quill Express.
    /// </summary>
    static readonly Dictionary<string, Action<SceneObject, Action<QorEnemyBattleController2>>> hushed = new()
    {
        ["P_HushedOtter"] = Is<QorAcceleratorEnemyBattleController2>(otter =>
            otter.reflectDamageSkillName = Wards.Own(Units.Named("Otter"), "Splash")),
        ["P_HushedBramble"] = Is<QorBehemothEnemyBattleController2>(hedge =>
        {
            Wards.Fence(hedge.Object, hedge.shields, Units.Named("Bramble"), from: -50);
            // The limit belongs to the controller, not to the shields that Fence is given, so it
            // is set here.
            hedge.maxShieldCount = 3;
        }),
        ["P_HushedJuniper"] = Is<QorAstrologerEnemyBattleController>(chart =>
        {
            Callers.Fall(chart.planets, Units.Named("Juniper"));
            // Replaces the whole list of normal skills with those that Juniper has under this
            // name.
            chart.normalSkillNames = [.. Units.Named("Juniper").SkillNames("Hushed")];
        }),
        ["P_HushedFlint"] = Is<QorMechanicEVEnemyBattleController>(smith => Lives.Hammers(smith.spRobotReviveSys, Units.Named("Flint"))),
        ["P_HushedThistle"] = Is<QorKengouEnemyBattleController>(Thorns.Follow),
        ["P_HushedLarch"] = Is<QorWeaponDealerEnemyBattleController>(pack =>
        {
            // Comes before the treasure list is emptied: the other way round, whatever this call
            // put there would stay.
            Callers.Packs(pack.tools, Units.Named("Larch"));
            // Nobody in a party is a chest.
            pack.tools.treasureBulletSkillNames = [];
        }),
        ["P_HushedFennel"] = Is<QorOuenBanchoEnemyBattleController>(dancer =>
        {
            var lives = dancer.spRobotReviveSys;
            Lives.GetsUp(lives, Units.Named("Fennel"), QorReviveController.SpriteRevivalTypes.Common);
            // Set after GetsUp, so that this skill stands whichever one the call has chosen.
            lives.reviveController.m_RevivalSkillName = Wards.Own(Units.Named("Fennel"), "StaysUp");
            // By skill level, from the first: two revivals on the first three levels, three on the
            // last two.
            lives.reviveCountAsSkillLevel = [2, 2, 2, 3, 3];
            // By the number of lives left.
            dancer.adversitySystem.atkUpRateSettings = [Left(2, 1), Left(1, 1.2f), Left(0, 1.5f)];
        }),
        ["P_HushedTallow"] = Is<QorNightStarEnemyBattleController>(flame => Callers.Gathers(flame.papillons, flame.Object)),
        ["P_HushedReed"] = Is<QorIemotoEnemyBattleController>(flute =>
        {
            Lives.Plants(flute.onmyoujiSystem, flute.Object, Units.Named("Reed"));
            // He has nothing to teach the Hush but this.
            flute.normalSkillNames = [.. Units.Named("Reed").SkillNames("Raps")];
        }),
        ["P_HushedPike"] = Is<QorSPirateEnemyBattleController>(boat =>
        {
            Callers.Lucky(boat.criticalSys, Units.Named("Pike"));
            boat.criticalShipSkillNames = Callers.Blazes(Units.Named("Pike"));
        }),
        ["P_HushedBruin"] = Is<QorFateBerserkerEnemyBattleController>(bear =>
        {
            var who = Units.Named("Bruin");
            // The rank data of GetsUpOnce, one revival at 60 for every rank. The method itself is
            // not used, since it would also set Rises and the common kind of revival, where the
            // bear has his own of both.
            bear.m_StatusRankDatas = [.. Enumerable.Repeat(new QorRevivalEnemyBattleController.StatusRankData { RevivalCount = 1, RevivalValue = 60 },
                Ranks)];
            bear.m_ReviveController.m_RevivalSkillName = Wards.Own(who, "Rises");
            bear.m_ReviveController.m_SpriteRevivalType = QorReviveController.SpriteRevivalTypes.FateBerserker;
            bear.Leap = Ice.Thrice;
            bear.m_DashSkillName = Wards.Own(who, "TurnsOver");
            bear.m_MoveTargetHeight = 4;
            bear.m_MoveToOffsetPosition = new(0, .2f, -1);
            // The dash takes him from his place to his target, so he needs the way back that
            // StepsBack switches on.
            StepsBack(bear.m_BackPositionOverLine);
        }),
        ["P_HushedRuffle"] = Is<QorElzaScarletEnemyBattleController>(costumes =>
        {
            // The same mark as the trunk's, so companions who are stronger against the attic are
            // so against this one too.
            IsOfTheAttic(costumes);
            Attic.Undresses(costumes.elzaSystem, Units.Named("Ruffle"));
        }),
        ["P_HushedCrank"] = Is<QorLucyHeartfiliaEnemyBattleController>(box =>
        {
            IsOfTheAttic(box);
            var who = Units.Named("Crank");
            Attic.Holds(box.Box, who, Attic.Drummer, Attic.Mouse);
            (box.m_SummonStartSkillName, box.m_SummonEndSkillName) = (Wards.Own(who, "Winds"), Wards.Own(who, "Nods"));
        }),
        ["P_HushedTamoftheCrane"] = Is<QorCommanderEnemyBattleController>(crane =>
        {
            // The list of equipped skills is emptied only after this call, so that nothing it puts
            // there remains.
            Callers.Watches(crane.chrCommander, Units.Named("Tam of the Crane"));
            // The plunge belongs to his own tool, which no foe carries.
            crane.chrCommander.equipedSkillNames = [];
            crane.normalSkillNames = [.. Units.Named("Tam of the Crane").SkillNames("Hook")];
        }),
        ["P_HushedQuillExpress"] = Is<QorSuperManEnemyBattleController>(coach => coach.extraDamageSkillName =
            [.. Enumerable.Repeat(Wards.Own(Units.Named("Quill Express"), Lives.Returns), CompanionSkills.Levels)]),
    };

    /// <summary>
    /// Puts a count of lives into limitHPRate, as a plain value: Left(1, 1.2f) pairs one life left
    /// with an attack rate of 1.2, and Left(0, 1.5f) the last stand with 1.5.
    /// </summary>
    static AttackByHitPoints.AtkUpRateAsHP Left(int lives, float rate) =>
        new() { hpRateType = AttackByHitPoints.HpRateType.VALUE, limitHPRate = lives, atkUpRate = rate };
}

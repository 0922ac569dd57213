using Vantoria.Content.Art.Creatures;
using Vantoria.Content.Art.Modelling;
using Vantoria.Content.Skills;
using Vantoria.Content.World.Tables;
using Vantoria.Game.Battle.Families.Trades;
using Vantoria.Game.Battle.Units.Traits;
using static Vantoria.Content.Art.Modelling.Place;

namespace Vantoria.Content.Art.Toys;

// Enemies of the Honeycomb Moon, wrapped in paper, and wheels.
internal static partial class FoeTricks
{
    const int Ranks = 15;

    /// <summary>Number of papers; the effect stacks no more.</summary>
    const int Papers = 3;

    /// <summary>Share of the blow that a torn paper throws back, before the defence of whoever struck it.</summary>
    const float Cuts = .17f;

    /// <summary>Light all over: it turns red before it tears, and a dark one would turn black.</summary>
    static readonly Lazy<Template> wrapper = new(() => Paper("Wrapper", m =>
    {
        m.Felt(0xF6E08A).Box(V(0, 0, 0), V(.17f, .24f, .03f), .05f);
        m.Felt(0x5AC8A8).Box(V(0, 0, .03f), V(.17f, .05f, .02f), .02f);
    }));

    static readonly Lazy<Template> bill = new(() => Paper("Bill", m =>
    {
        m.Felt(0xFFF6E0).Box(V(0, 0, 0), V(.19f, .27f, .03f), .03f);
        for (var i = 0; i < 3; i++)
            m.Felt(0x7A7898).Box(V(-.02f, .16f - i * .09f, .035f), V(.12f, .016f, .015f), .01f);
        m.Felt(0xD8483E).Ring(V(.06f, -.15f, .04f), .06f, .018f, Turned(90, 0, 0));
    }));

    static readonly Dictionary<string, Action<SceneObject, Action<QorEnemyBattleController2>>> sticky = new()
    {
        // A blow at several of them hits the guard first.
        ["P_Waxguard"] = Is<QorFrontierPuzzleEnemyBattleController>(guard =>
        {
            guard.unitFeature |= UnitFeature.PriorityHit;
            guard.Object.With<QorHitPriorityData>(first => first.m_Priority = 1);
        }),
        ["P_Humbug"] = Is<QorSSSAlienEnemyBattleController>(sweet => Sweet(sweet, 1)),
        ["P_StickyHumbug"] = Is<QorSSSAlienRevivaEnemyBattleController>(sweet =>
        {
            Sweet(sweet, 1);
            sweet.m_StatusRankDatas = [.. Enumerable.Repeat(new QorRevivalEnemyBattleController.StatusRankData
            {
                RevivalCount = 1,
                RevivalValue = 50,
            }, Ranks)];
            sweet.m_ReviveController.m_RevivalSkillName = Rises;
            sweet.m_ReviveController.m_SpriteRevivalType = QorReviveController.SpriteRevivalTypes.Common;
        }),
        ["P_WrappedHumbug"] = Is<QorSSSAlienSuperOfudaEnemyBattleController>(sweet =>
        {
            Sweet(sweet, 1);
            Wrap(sweet, sweet.onmyoujiSystem, World.Beyond.HoneycombMoon.Foes.WrappedHumbug.Level1, wrapper.Value, eachBears: 400);
        }),
        ["P_RingOfNotes"] = Is<QorSuperOfudaEnemyBattleController2>(roll =>
        {
            Wrap(roll, roll.onmyoujiSystem, World.Enemies.RingOfNotes.Level1, bill.Value, eachBears: 300);
            // Instant death seldom works on it.
            roll.deathDamageBlockPowerRate = Chance.Sure / 2;
        }),
        ["P_MillWork"] = Is<QorValpurgijosEnemyBattleController>(mill =>
            (mill.speedGearLarge, mill.speedGearMiddle, mill.particleMagicSquare) = (32, -46, Flour(mill.Object))),
    };

    /// <summary>
    /// Moves bones that show a rotation below the wheels that turn them: wheels turn about their X, and the bones look ahead. The climbing bone goes
    /// below its pole.
    /// </summary>
    public static void HangOnWheels(SceneObject body, IReadOnlyDictionary<string, SceneObject> bones)
    {
        if (body.GetAbove<QorValpurgijosEnemyBattleController>() is { } mill)
            (mill.gearLarge, mill.gearMiddle) = (Wheel("LargeWheel"), Wheel("MiddleWheel"));
        // Up is its Z.
        if (body.GetAbove<QorOdateButaEnemyBattleController2>() is { } frog)
        {
            var (bone, pole) = (bones[FoeNodes.Climber].Transform, bones["Hips"].Child("Pole").Turned(-90, 0, 0));
            frog.butaRoot = pole.Child("Climbs");
            bone.SetParent(frog.butaRoot.Transform, keepWorld: true);
        }

        Transform Wheel(string name)
        {
            var bone = bones[name].Transform;
            var place = bone.LocalPosition;
            var wheel = bone.Parent!.Object.Child(name + "Axle").At(place.X, place.Y, place.Z).Turned(0, 90, 0).Child("Turns").Transform;
            bone.SetParent(wheel, keepWorld: true);
            return wheel;
        }
    }

    /// <summary>Flour dust, which settles while the mill stands still.</summary>
    static QorParticleManager Flour(SceneObject mill)
    {
        var flour = mill.Child("Flour").At(0, .6f, 0);
        flour.With<ParticleSystem>(dust =>
        {
            (dust.Rate, dust.StartSpeed, dust.InWorld) = (7, .7f, true);
            (dust.StartLifetime, dust.StartSize) = (1.6f, .5f);
            (dust.StartColor, dust.StartColor2) = (new(1, .98f, .9f, .55f), new(1, .95f, .85f, .3f));
        });
        flour.Get<ParticleRenderer>()!.SharedMaterial = BattleEffects.Wool;
        return flour.With<QorParticleManager>(dust => dust.fadeOutTime = 1.6f);
    }

    /// <summary>A hit makes it hard for a moment, unless the treat of its planet was on it.</summary>
    static void Sweet(QorSSSAlienEnemyBattleController sweet, int planet)
    {
        (sweet.HeroBuffList, sweet.useAllHeroBuffList, sweet.MyAlienBuff) = ([World.Treats.On(planet)], false, World.Treats.OfHumbugs(planet));
        (sweet.HeroDamageSkillName, sweet.AntiAttributeDamageSkillName) = (CommonSkills.Foes + ":Melts", CommonSkills.Foes + ":Licks");
        (sweet.MutekiTime, sweet.MutekiStartSkillName, sweet.MutekiDamageSkillName) = (TrickSkills.Hard, CommonSkills.Foes + ":Glazed", Clink);
        sweet.AntiAttributeDamageRecoveryRate = .2f;
    }

    /// <param name="level">Of the foe, at the first rank.</param>
    /// <param name="eachBears">Damage that one paper bears at the first level.</param>
    static void Wrap(QorEnemyBattleController2 foe, QorOnmyoujiSystem2 papers, int level, Template paper, int eachBears)
    {
        // What enemies throw back of a blow: so much of it for each of their levels.
        const float ofLevel = .0001f;
        papers.ofudaPrefab = paper;
        papers.ofudaCenterTransform = foe.Object.Child("Papers").Transform;
        papers.ofudaRotationTransform = papers.ofudaCenterTransform.Object.Child("Turns").Transform;
        papers.ofudaCounts = [.. Enumerable.Repeat(Papers, Ranks)];
        papers.ofudaMaxHitPoint = [.. Enumerable.Range(1, Ranks).Select(rank => (int)(eachBears * EnemyRows.RiseAt(level, 1.21f, rank)))];
        papers.ReflectPowerRate = [.. Enumerable.Range(0, Ranks).Select(rank => Cuts / ofLevel / (level + EnemyRows.LevelsPerRank * rank))];
        (papers.ofudaLength, papers.ofudaYOffset, papers.ofudaScale) = (1.0f, .9f, 1.35f);
        (papers.buffBreakSkillName, papers.buffDamageSkillName) = (CommonSkills.Foes + ":PaperTears", CommonSkills.Foes + ":PaperRustles");
        (papers.reflectDamageSkillName, papers.ofudaRestoreSkillName) = (CommonSkills.Foes + ":PaperCuts", CommonSkills.Foes + ":Wraps");
    }

    static Template Paper(string name, Action<Model> make) => Author.Template(name, o =>
    {
        var model = new Model(null, 300);
        make(model);
        var sheet = o.Child("Sheet").Turned(0, 90, 0);
        sheet.With<MeshHolder>(holder => holder.SharedMesh = model.Build().ToMesh(name));
        sheet.With<MeshRenderer>(renderer => renderer.SharedMaterials = [ToyParts.Felt()]);
    });
}

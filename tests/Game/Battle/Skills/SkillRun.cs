/*
 * Builds the surroundings in which skills are tested without a scene of the real game. SkillRun
 * starts the managers, loads templates as bundles, and makes units and skill templates;
 * StandingUnit and NotingElement take the place of a fighter and of a skill's parts and write down
 * what is called on them. Tests start a template on a unit, advance Run by frames and read the
 * Heard lists. The run must be disposed, as it changes a static time limit.
 */
using Vantoria.Game.Tests.Resources;

namespace Vantoria.Game.Tests.Battle.Skills;

/// <summary>
/// A run with the managers of skills and with units that run them; its frames last an eighth of a second, so that clocks are exact.
/// </summary>
sealed class SkillRun : IDisposable
{
    readonly AvatarRun assets;
    readonly float longestFrame;

    /// <param name="templates">Skills and effects in bundles of their names.</param>
    public SkillRun(params Template[] templates)
    {
        assets = new(new HeadlessRun(new() { FrameTime = .125f }), templates);
        (longestFrame, Time.MaxFrame) = (Time.MaxFrame, 1);
        Run.Make<QorObjectPoolManager>();
        Pool = Run.Make<QorSkillPoolManager>();
        Load([.. templates.Select(template => template.Name)]);
        assets.Patches.assetObjectDestroyTime = 0;
    }

    public HeadlessRun Run => assets.Run;

    public QorPatchManager Patches => assets.Patches;

    public QorSkillPoolManager Pool { get; }

    public void Dispose()
    {
        Time.MaxFrame = longestFrame;
        assets.Dispose();
    }

    /// <summary>Packs a bundle as content does and loads its main asset.</summary>
    public void Pack(string bundle, params EngineObject[] contents)
    {
        assets.Pack(bundle, contents);
        Load(bundle);
    }

    /// <summary>
    /// Returns when the bundles are loaded and a further second has passed, so tests begin with a
    /// settled scene.
    /// </summary>
    void Load(params string[] paths)
    {
        var holder = new SceneObject("Battle");
        foreach (var path in paths)
            assets.Patches.LoadAssetBundleObject(holder, path, false);
        Run.Until(() => assets.Patches.IsDoneAssetBundleObject(holder));
        // Each prefab was copied and drawn once.
        Run.Seconds(1);
    }

    /// <summary>
    /// StandingUnit's CreationStep is empty, so the body and the skill manager are wired here.
    /// Without gravity and drag the unit stays where it was put.
    /// </summary>
    public StandingUnit Unit(Layer side = Layer.Player) => Run.Make<StandingUnit>(unit =>
    {
        unit.nowMode = CharaMode.Standby;
        var o = unit.Object.On((int)side);
        unit.myRigidbody = o.With<RigidBody>(body => (body.UseGravity, body.Drag) = (false, 0));
        unit.mySkillManager = o.With<QorSkillManager2>(skills => (skills.myBattleController, skills.myRigidbody) = (unit, unit.myRigidbody));
    });

    /// <summary>
    /// Gives each element a child of its own and then prepares the template. Prepare must come
    /// last, as it gathers the elements that exist by then. It sorts them by priority, so
    /// skillElements can differ in order from the arguments.
    /// </summary>
    public static Template Skill<T>(string name, Action<T> set, params Action<SceneObject>[] elements) where T : QorSkill2
    {
        var template = Author.Template(name, o =>
        {
            o.With(set);
            for (var i = 0; i < elements.Length; i++)
                elements[i](o.Child("Element " + i));
        });
        template.Prepare();
        return template;
    }

    public static Template Skill(string name, Action<QorSkill2> set, params Action<NotingElement>[] elements) =>
        Skill<QorSkill2>(name, set, [.. elements.Select(element => new Action<SceneObject>(o => o.With(element)))]);
}

/// <summary>Records the battle's calls.</summary>
sealed class StandingUnit : QorBattleController2
{
    public List<string> Heard { get; } = [];

    public float Height { get; set; }

    public override Vector3 GetHpPoint() => Transform.Position + new Vector3(0, Height, 0);

    public QorSkillManager2 Skills => mySkillManager!;

    protected override void CreationStep() { }

    protected override void FrameStep() { }

    protected override void DestructionStep() { }

    public override void SetColliderHit(bool sw) => Heard.Add("collider " + sw);

    public override void SetDisplay(bool sw, bool linkcollider) => Heard.Add("shown " + sw);

    public override void SetAlphaAnimation(float alpha, float animeTime, bool no2) => Heard.Add("alpha " + alpha);

    public override void NotifyStartHitStop() => Heard.Add("stop");

    public override void NotifyEndHitStop() => Heard.Add("go");

    public override QorDamageData AddDamage(QorAddDamageData addDamageData)
    {
        Heard.Add(FormattableString.Invariant($"struck for {addDamageData.Atk}"));
        // Reports a hit whose damage equals the attack, so tests can read the strength back
        // unchanged.
        return new(true, addDamageData.Atk, 0, NotifyBlockType.None);
    }

    /// <summary>
    /// An attacker that is missing or already destroyed leaves the name empty instead of failing.
    /// </summary>
    public override void HitManual(QorBattleController2? pbc) => Heard.Add("struck by " + pbc.Alive()?.Object.Name);
}

/// <summary>Notes when its skill calls it, and may do something then.</summary>
sealed class NotingElement : QorSkillBaseElement2
{
    public string asset = "";

    /// <summary>Seconds for which it stops its unit when it runs.</summary>
    public float stop;

    public bool endsSkill;

    public List<string> Heard { get; } = [];

    /// <summary>
    /// The skill's own clock, which stands still while the skill is stopped. The invariant culture
    /// keeps "0.5" the same on every machine.
    /// </summary>
    string Clock => FormattableString.Invariant($"{parentSkill!.GetNowTime()}");

    public override void GetAssetBundles(List<string> list) => list.Add(asset);

    public override void RunElement()
    {
        // Noted before stopping or ending anything, so the time precedes the "end" that EndSkill
        // may cause.
        Heard.Add(Clock);
        if (stop > 0)
            parentSkillManagerScr!.StartHitStop(stop);
        if (endsSkill)
            parentSkill!.EndSkill();
    }

    public override void RepeatElement() => Heard.Add("again");

    public override void StopElement() => Heard.Add("broken off");

    public override void EndElement() => Heard.Add("end");
}

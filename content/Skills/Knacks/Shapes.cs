using Vantoria.Content.World;

namespace Vantoria.Content.Skills.Knacks;

/// <summary>Blows of a pattern that have another shape than a ball, or are not alike everywhere in it.</summary>
internal static class Shapes
{
    /// <summary>Chance in parts of 10000 that the puck rings the bell.</summary>
    const int AllTheWay = 2500;

    public static readonly Knack HotNearTheDoor = Of<QorSkillSphereHitRangeAtkPowerElement>(("The nearer the foe, the harder the blow.", "近い敵ほど強く攻撃。"), (door,
        radius) =>
        (door.hitRadius, door.maximumPowerRadous, door.atkPowerRateMinMax) = (radius, radius * .5f, new(.8f, 1.3f)));

    public static readonly Knack RingsTheBell =
        Of<QorSkillSphereCriticalHitElement2>(
            Words.Around(("Critical hits +{0}%. Sometimes a much harder blow.", "クリティカル+{0}%。ときどき、ずっと強く攻撃。"), AllTheWay / 100), (puck, radius) =>
            (puck.hitRadius, puck.criticalMode, puck.criticalValue) = (radius, QorSkillSphereCriticalHitElement2.CriticalMode.Add, AllTheWay));

    /// <summary>Whoever stands right there is struck at once, and others when it has run to them.</summary>
    public static readonly Knack Pours = Of<QorSkillHitElement2>(("Also reaches foes above and below.", "上や下の敵にも届く。"), (honey, radius) =>
    {
        const float runs = .3f, from = .2f, to = 1.2f;
        honey.keepTime = .4f;
        Puddle(Body(honey.Object), 0, 1.4f * radius);
        var front = Body(honey.Object.Child("Front").With<QorSkillHitNotify>(notify => notify.sendSkillHitElement = honey).Object);
        Puddle(front, 0, radius);
        honey.Object.With<ClipPlayer>(player => player.Clips = [player.Default = new()
        {
            Name = honey.Transform.Parent!.Name,
            Length = runs,
            Wrap = WrapMode.ClampForever,
            Tracks = [new() { Path = front.Name, Target = "position", Curves = [Curve.Constant(0), Curve.Constant(0), Curve.Line(0, from * radius, runs, to * radius)] }],
        }]);
    }) with
    {
        IsWide = true,
        Adds = (skill, unit) => skill.At<QorSkillCharacterRotationElement>(CompanionMove.BlowOf(unit.Pattern) - .2f, pot =>
        {
            (pot.rotationType, pot.axis, pot.angle) = (QorSkillCharacterRotationElement.RotationType.OneParam, Vector3.UnitX, 40);
            pot.style = TurningElement.Style.OncePingPong;
            pot.RotationTime = .15f;
            pot.StopTime = .3f;
            pot.StartPresentLocation = true;
            pot.UpdateInitialPosition = true;
        }),
    };

    public static readonly Knack GoesOnRising = Of<QorSkillHitElement3>(Words.Around(("Sweets make him larger, up to {0} times: he reaches farther, with more HP and attack (at most +{1}%).",
        "お菓子を取ると{0}回まで大きくなり、遠くまで届く。HPと攻撃も最大+{1}%。"), Crafts.OtherForms.Sizes.Length, EffectWords.Share(Crafts.OtherForms.Sizes[^1].Strong - 1)), (dough,
        radius) =>
    {
        (dough.keepTime, dough.customModelSize) = (.2f, 5);
        (dough.hitColliders, dough.customModelSizeHitColliders) = ([Rises(Body(dough.Object), radius)], [Rises(dough.Object.Child("Wide"), 1.6f * radius)]);

        static BoxCollider Rises(SceneObject o, float radius) => Puddle(o, .5f * radius, 2.4f * radius);
    }) with { IsWide = true };

    public static readonly Knack LetsThemSleep = Of<QorSkillModeCheckCapsuleHitElement>(null, (pillow,
        radius) =>
        (pillow.hitRadius, pillow.hitHeight, pillow.ignoreModeList) = (radius, 2 * radius, [CharaMode.Dead, CharaMode.Resurrection]));

    static Knack Of<T>(Words? note, Action<T, float> set) where T : StrikingElement =>
        new(note) { Shape = (skill, time, radius) => skill.At<T>(time, blow => set(blow, radius)) };

    /// <summary>What touches the colliders of an object, and of those below it that have no body, is told to that object.</summary>
    static SceneObject Body(SceneObject o) => o.With<RigidBody>(body => (body.IsKinematic, body.UseGravity) = (true, false)).Object;

    /// <param name="ahead">Of its middle.</param>
    static BoxCollider Puddle(SceneObject o, float ahead, float length) => o.With<BoxCollider>(box =>
    {
        // Poured out in the air it comes down on whoever is below, and on the ground it splashes up to whoever hangs there.
        const float deep = 8, high = 5;
        (box.Center, box.Size) = (new(0, (high - deep) / 2, ahead), new(4, high + deep, length));
    });
}

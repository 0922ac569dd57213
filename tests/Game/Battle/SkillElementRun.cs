using Vantoria.Game.Tests.Resources;

namespace Vantoria.Game.Tests.Battle;

/// <summary>
/// Units with real bodies in the plane of a battle, and elements of a skill of the one at its middle. A blow runs its whole road: the hit
/// skill starts on the struck unit and tells it the damage, which the unit notes and does not suffer.
/// </summary>
sealed class SkillElementRun : IDisposable
{
    readonly AvatarRun assets;

    public SkillElementRun(params Template[] templates)
    {
        assets = new([HitSkill("blow"), HitSkill("weakblow"), .. templates]);
        Run.Make<QorObjectPoolManager>();
        Run.Make<QorDynamicStatusManager>();
        Run.Make<QorSkillPoolManager>();
        Battle = Run.MakeBattle();
        Battle.Field.Node = new SceneObject("Objects").Transform;
        foreach (var name in templates.Select(template => template.Name).Append("blow").Append("weakblow"))
            assets.Patches.LoadAssetBundleObject(Battle.Object, name, false);
        Run.Until(() => assets.Patches.IsDoneAssetBundleObject(Battle.Object));
        Owner = Unit(Layer.Player);
    }

    public HeadlessRun Run => assets.Run;

    public QorBattleManager Battle { get; }

    public NotingUnit Owner { get; }

    /// <summary>A ball of radius 1 that stays where it is put.</summary>
    public NotingUnit Unit(Layer side = Layer.Enemy, float y = 0, float z = 0, Action<NotingUnit>? set = null) =>
        Unit<NotingUnit>(side, y, z, set);

    public T Unit<T>(Layer side, float y, float z, Action<T>? set = null) where T : QorBattleController2
    {
        var unit = Run.Make<T>(unit =>
        {
            var o = unit.Object.At(0, y, z);
            o.Layer = (int)side;
            unit.myRigidbody = o.With<RigidBody>(body => body.IsKinematic = true);
            o.With<SphereCollider>(ball => ball.Radius = 1);
            unit.mySkillManager = o.With<QorSkillManager2>(skills => (skills.myBattleController, skills.myRigidbody) = (unit, unit.myRigidbody));
            unit.disableOutCheck = true;
        });
        unit.myUnitType = side == Layer.Player ? UnitType.Player : UnitType.Enemy;
        unit.nowMode = CharaMode.Standby;
        set?.Invoke(unit);
        (side == Layer.Player ? Battle.playerUnits : Battle.enemyUnits).Add(unit);
        return unit;
    }

    /// <summary>Gives the unit a model, around its middle.</summary>
    public void Dress(QorBattleController2 unit, string body)
    {
        var avatar = assets.Dressed(body);
        avatar.Transform.AttachTo(unit.Transform);
        unit.myAvatar = unit.mySkillManager!.myAvatar = avatar;
    }

    /// <summary>An element of a skill that strikes enemies with a power of 100, set up and ready to run.</summary>
    public T Element<T>(Action<T>? set = null, QorBattleController2? owner = null) where T : QorSkillBaseElement2
    {
        if (owner == null)
            owner = Owner;
        var skill = Run.Make<QorSkill2>(skill => (skill.hitEnemy, skill.endTime) = (true, -1));
        skill.topOwnerID = skill.ownerID = owner.GetID();
        skill.SetSkillAtkPower(100, AttributeType.Goo, PartsType.Body, false, 1, 0, 9000);
        skill.SetSkillManager(owner.mySkillManager);

        var element = new SceneObject("Element").With<T>();
        element.Transform.AttachTo(skill.Transform);
        element.SetSkillComponent(skill);
        element.SetSkillManager(owner.mySkillManager);
        if (element is StrikingElement striking)
            (striking.normalHitSkillAssetName, striking.weakHitSkillAssetName) = ("blow", "weakblow");
        set?.Invoke(element);
        element.SetupElement();
        return element;
    }

    /// <summary>Runs the element and lets its hit skills do theirs.</summary>
    public void Strike(QorSkillBaseElement2 element)
    {
        element.RunElement();
        Run.Frames(3);
    }

    public void Dispose() => assets.Dispose();

    static Template HitSkill(string name) => Author.Template(name, o =>
    {
        o.With<QorSkill2>(skill => skill.endTime = 1);
        o.Child("Damage").With<QorSkillDamageElement2>();
    });
}

/// <summary>Records its damage.</summary>
class NotingUnit : QorBattleController2
{
    public List<QorAddDamageData> Blows { get; } = [];

    public bool CanBeHit { get; private set; } = true;

    public override void SetColliderHit(bool sw) => CanBeHit = sw;

    public override QorDamageData AddDamage(QorAddDamageData addDamageData)
    {
        Blows.Add(addDamageData);
        return new(true, addDamageData.Atk, 0, NotifyBlockType.None);
    }

    public override QorDamageData AddPercentDamage(QorAddDamageData addDamageData) => AddDamage(addDamageData);
}

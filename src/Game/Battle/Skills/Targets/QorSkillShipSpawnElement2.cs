namespace Vantoria.Game.Battle.Skills.Targets;

/// <summary>Calls a ship, which then fires the owner's shots.</summary>
public class QorSkillShipSpawnElement2 : ListSpawningElement
{
    public int skillLevel = 1;

    /// <summary>The ship's direction doesn't depend on that of its owner.</summary>
    public bool ignoreRightLeftDirection = true;

    /// <summary>Somewhere in the box that the element's scale makes.</summary>
    public bool isAreaSpawn;

    protected override void Spawn(string name)
    {
        var (position, rotation) = (Transform.Position, Transform.Rotation);
        if (parentSkillManagerScr.Alive()?.Transform is { } owner)
        {
            position = SeenFrom(owner, Vector3.One);
            rotation = ignoreRightLeftDirection ? Transform.LocalRotation : owner.Rotation * Transform.LocalRotation;
        }
        if (isAreaSpawn)
            position += calcSpawnArea();
        if (MakeUnit(name, position, rotation, false) is not { } unit)
            return;
        if (unit.mySkillManager.Alive() is { } skills)
            skills.skillScaleSize = SkillScale;
        if (unit is QorShipBattleController2 ship)
        {
            ship.skillLevel = skillLevel;
            ship.Setup(parentBattleController.Alive());
        }
    }

    Vector3 calcSpawnArea() => SomewhereInBox();
}

namespace Vantoria.Game.Battle.Skills.Hits;

/// <summary>Also finds units that lie dead or can't be hit at the moment.</summary>
public class QorSkillSphereHitElement3 : QorSkillSphereHitElement2
{
    public bool checkNoneDrawLayer = true;

    public override int GetMask() => base.GetMask() | (checkNoneDrawLayer ? Layers.Mask((int)Layer.NoneDraw) : 0);

    protected override void AddHitDict(int id, Collider col, int collayer, int mask)
    {
        if ((Layer)collayer is not (Layer.Dead or Layer.NoneDraw) || IsOnStruckSide(id, mask))
            base.AddHitDict(id, col, collayer, mask);
    }
}

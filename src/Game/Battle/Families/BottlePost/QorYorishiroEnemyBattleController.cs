/*
 * Fades a light in one material of the model from dark to full once the unit dies. CreationStep
 * finds the material, SetStatus darkens it, and GoDeadSkill starts the routine that brightens it
 * frame by frame.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Families.BottlePost;

/// <summary>Undelivered: The parcel in its body begins to shine when it falls.</summary>
public class QorYorishiroEnemyBattleController : QorEnemyBattleController2
{
    /// <summary>Index in its model's materials.</summary>
    public int m_IndexMaterialForBodyLight = 1;

    /// <summary>Seconds until it begins, and until all of it is seen.</summary>
    public float m_StartDelayTimeForBodyLight, m_AnimationTimeForBodyLight;

    public string PropertyNameForBodyLight = "";

    Material? m_MaterialForBodyLight;

    public override void SetStatus(int setLevel, float setHp, float setAtk, float setDef, float partsHp1, float partsHp2,
        float partsHp3, int reflectValue)
    {
        base.SetStatus(setLevel, setHp, setAtk, setDef, partsHp1, partsHp2, partsHp3, reflectValue);
        Shine(0);
    }

    public override void GoDeadSkill()
    {
        base.GoDeadSkill();
        StartRoutine(StartAnimationForBodyLight());
    }

    protected override void CreationStep()
    {
        base.CreationStep();
        // Null when there is no renderer or the index is past the last material; Shine then does
        // nothing.
        m_MaterialForBodyLight = Object.GetBelow<SkinnedMeshRenderer>()?.Materials.ElementAtOrDefault(m_IndexMaterialForBodyLight);
    }

    IEnumerator StartAnimationForBodyLight()
    {
        yield return Wait.Seconds(m_StartDelayTimeForBodyLight);
        // With 2 seconds, the light is 0.25 after half a second. A time of 0 skips the loop, and
        // with it the division by zero.
        for (float time = 0; time < m_AnimationTimeForBodyLight; time += Time.Frame)
        {
            Shine(time / m_AnimationTimeForBodyLight);
            yield return null;
        }
        // The loop stops short of the full value, so it is set here.
        Shine(1);
    }

    void Shine(float light) => m_MaterialForBodyLight.Alive()?.SetColor(PropertyNameForBodyLight, new(light, light, light, light));
}

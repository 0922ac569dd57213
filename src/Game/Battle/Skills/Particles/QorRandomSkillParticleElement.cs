/*
 * Replaces the single effect name with one that getparticleName takes from a list whenever it is
 * asked.
 */
namespace Vantoria.Game.Battle.Skills.Particles;

/// <summary>Makes another effect in each run.</summary>
public class QorRandomSkillParticleElement : QorSkillParticleElement3
{
    public string[] particleNameList = [];

    public override void GetAssetBundles(List<string> list)
    {
        base.GetAssetBundles(list);
        // The choice falls only at run time, so every candidate is listed.
        list.AddRange(particleNameList);
    }

    public override void RunElement()
    {
        if (!IsSilent && particleNameList.Length > 0)
            playParticle();
    }

    protected override string getparticleName() => OneOf(particleNameList);
}

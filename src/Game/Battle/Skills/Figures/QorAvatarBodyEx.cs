/*
 * Keeps a body's direction nodes and effects in arrays that editorSetup fills, so that later calls
 * need not search the hierarchy. The look-at methods pass their order to the nodes that IsMeant
 * selects. StopBodyParticle, EmissonOffBodyParticle and DestructionStep all end the effects
 * through StopOrOffParticle, which empties the array, so the first of them decides how the effects
 * go. Costumes are only looked up here, by name.
 */
namespace Vantoria.Game.Battle.Skills.Figures;

/// <summary>A body that looks at targets, carries effects or has costumes.</summary>
public partial class QorAvatarBodyEx : QorAvatarBody
{
    /// <summary>Prepared, as the effects.</summary>
    public QorAvatarNodeDirection[] myNodeDirections = [];

    public QorParticleManager[] myParticleManagers = [];
    public CostumeInfo[] costumeInfos = [];

    /// <summary>Worn when none is chosen.</summary>
    public string initCostumeName = "";

    /// <summary>
    /// Inactive nodes are included, so parts that are switched on later are already in the arrays.
    /// Nodes added after this call are not.
    /// </summary>
    protected override void editorSetup()
    {
        base.editorSetup();
        myNodeDirections = Object.GetAllBelow<QorAvatarNodeDirection>(inactive: true);
        myParticleManagers = Object.GetAllBelow<QorParticleManager>(inactive: true);
    }

    protected override void DestructionStep()
    {
        base.DestructionStep();
        // Lets effects that are still running fade instead of vanishing with the body. After an
        // earlier StopBodyParticle there is nothing left to do.
        StopOrOffParticle(true);
    }

    /// <param name="directionId">Selects the nodes that turn to the target; 0: all of them.</param>
    public void SetLookAtTarget(Vector3 tpos, int directionId)
    {
        foreach (var node in myNodeDirections)
        {
            if (IsMeant(node, directionId))
                node.SetTarget(tpos);
        }
    }

    public void ResetLookAt(int directionId)
    {
        foreach (var node in myNodeDirections)
        {
            if (IsMeant(node, directionId))
                node.ResetTarget();
        }
    }

    public void SetManualLookAt(bool sw, int directionId)
    {
        foreach (var node in myNodeDirections)
        {
            if (IsMeant(node, directionId))
                node.SetManualUpdate(sw);
        }
    }

    /// <summary>
    /// An id of 2 selects just the nodes with directionId 2. A node whose own id is 0 is reached
    /// only by a call with 0. Missing entries are skipped.
    /// </summary>
    static bool IsMeant(QorAvatarNodeDirection node, int directionId) => node != null && (directionId == 0 || node.directionId == directionId);

    /// <summary>
    /// The first costume with the name wins, and an unknown name gives null, so callers have to
    /// check the result.
    /// </summary>
    public CostumeInfo? GetCostumeInfo(string? costumeName)
    {
        foreach (var costume in costumeInfos)
        {
            if (costume != null && costume.costumeName == costumeName)
                return costume;
        }
        return null;
    }

    /// <summary>Ends the body's own effects, once in its life.</summary>
    void StopOrOffParticle(bool fadeOut)
    {
        foreach (var effect in myParticleManagers)
        {
            if (fadeOut)
                effect.Alive()?.RunFadeOut();
            else
                effect.Alive()?.ForceDestroyParticle();
        }
        // Without this, a later call would fade or destroy the same effects a second time.
        myParticleManagers = [];
    }

    public override void StopBodyParticle()
    {
        base.StopBodyParticle();
        // Removes the effects at once, where EmissonOffBodyParticle lets them fade.
        StopOrOffParticle(false);
    }

    public override void EmissonOffBodyParticle()
    {
        base.EmissonOffBodyParticle();
        StopOrOffParticle(true);
    }

    /// <summary>Colours that renderers take one after another.</summary>
    public class CostumeInfo
    {
        public string costumeName = "";
        public CostumeAnimeStep[] animationSteps = [];
    }

    public class CostumeAnimeStep
    {
        /// <summary>Seconds.</summary>
        public float startTime;

        public bool isBody;
        public int rendererIndex;
        public int sortingOrder;
        public QorAvatarRequest.CostumeAnimationTarget animationTarget;
        public QorAvatarRequest.CostumeAnimationType colorAnimationType;

        /// <summary>Its alpha is the goal of a blend between textures.</summary>
        public Color targetColor = Color.White;

        /// <summary>Seconds.</summary>
        public float animationTime;
    }
}

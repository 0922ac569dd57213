/*
 * Swaps the shader of one material on the owner's model and then lowers its dissolve value to 0
 * over dissolveTime. RunElement finds the material and sets the fixed values, and a coroutine
 * changes the moving one in each frame. Nothing puts the former shader back.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Skills.Figures;

/// <summary>Burns a part of the owner's model away. It stays away.</summary>
public class QorSkillFadeDissolveElement2 : QorSkillBaseElement2
{
    const string KEY_DISSOLVE_TEXTURE = "_DissolveTex";
    const string KEY_DISSOLVE_VALUE = "_DissolveValue";
    const string KEY_DISSOLVE_COLOR = "_EdgeColor";
    const string KEY_DISSOLVE_SIZE = "_DissolveSize";
    const string KEY_DISSOLVE_TILE_MUL = "_DissolveTileMul";

    /// <summary>Seconds.</summary>
    public float dissolveTime = 1;

    public Shader? dissolveShader;

    /// <summary>Its dark areas disappear first.</summary>
    public Texture? dissolveTexture;

    /// <summary>Colour and width of the burning edge.</summary>
    public Color dissolveColor = Color.White;
    public float dissolveSize = 0.05f;

    /// <summary>Number of repetitions of the texture.</summary>
    public float dissolveTileMul = 1;

    public int targetRendererIndex, targetMaterialIndex;

    public override void RunElement()
    {
        if (!recoveryFlag)
            PlayDissolve();
    }

    void PlayDissolve()
    {
        // An index beyond the renderers or materials gives null here, so a wrong index leaves the
        // model as it was.
        if (dissolveShader == null || dissolveTexture == null || parentBattleController.Alive()?.GetAvatar()?.GetAvatarBody() is not { } body
            || body.myRenderers.ElementAtOrDefault(targetRendererIndex)
                .Alive()?.Materials.ElementAtOrDefault(targetMaterialIndex) is not { } material)
        {
            return;
        }
        material.Shader = dissolveShader;
        material.SetTexture(KEY_DISSOLVE_TEXTURE, dissolveTexture);
        material.SetFloat(KEY_DISSOLVE_SIZE, dissolveSize);
        material.SetFloat(KEY_DISSOLVE_TILE_MUL, dissolveTileMul);
        material.SetColor(KEY_DISSOLVE_COLOR, dissolveColor);
        StartRoutine(PlayFadeDissolve(material));
    }

    IEnumerator PlayFadeDissolve(Material material)
    {
        // The value falls from 1: with a dissolveTime of 1 and frames of 0.25 seconds it is 1,
        // 0.75, 0.5 and 0.25. A dissolveTime of 0 skips the loop and so the division.
        for (var left = dissolveTime; left > 0; left -= Time.Frame)
        {
            material.SetFloat(KEY_DISSOLVE_VALUE, left / dissolveTime);
            yield return Wait.FrameEnd;
        }
        // The loop only sets values above 0, so the last step has to be made here.
        material.SetFloat(KEY_DISSOLVE_VALUE, 0);
    }
}

/*
 * Declares helpers for screen layout: position differences, rotation, the popup camera and the
 * fitting of text. Many are overload families that accept the same input as a vector, a scene
 * object or a transform, so the static type of the argument picks the method.
 */
namespace Vantoria.Game.Screens;

public partial class QorGenericFunction
{
    public float GetDifference() => throw new NotImplementedException();

    public float GetDifferenceGUI() => throw new NotImplementedException();

    public Vector3 DifferenceGUI(Vector3 Pos) => throw new NotImplementedException();

    public Vector3 DifferenceGUI(SceneObject Obj) => throw new NotImplementedException();

    public Vector3 DifferenceGUI(Transform Trans) => throw new NotImplementedException();

    /// <summary>
    /// The overload with an explicit screen type; the others leave the type out of the call.
    /// </summary>
    public Vector3 DifferenceGUI(Vector3 Pos, QorSceneManager.SCREEN_ACPECT Type) => throw new NotImplementedException();

    /// <summary>
    /// Takes and returns one float, while the other DifferenceGUI overloads return a Vector3.
    /// </summary>
    public float DifferenceGUI(float Pos) => throw new NotImplementedException();

    public bool isLongDisplay() => throw new NotImplementedException();

    /// <summary>
    /// The object may be null by its type, and so may the transform in the overloads below. The
    /// angles come either as one vector or as three floats in the order x, y, z.
    /// </summary>
    public void RotateObject(SceneObject? Obj, Vector3 rot) => throw new NotImplementedException();

    public void RotateObject(SceneObject? Obj, float x, float y, float z) => throw new NotImplementedException();

    public void RotateObject(Transform? trans, Vector3 rot) => throw new NotImplementedException();

    public void RotateObject(Transform? trans, float x, float y, float z) => throw new NotImplementedException();

    public void setPopUpCamera(bool active) => throw new NotImplementedException();

    public void setPopUpCameraOn() => throw new NotImplementedException();

    public void setPopUpCameraOff() => throw new NotImplementedException();

    public void setPopUpCameraClearFlags(ClearMode flags) => throw new NotImplementedException();

    /// <summary>
    /// Three floats follow the label, in the order wanted size, base size and minimum; the compiler
    /// can't catch a mix-up.
    /// </summary>
    public void AdjustmentTextFontSize(Label label, float fontsize, float baseSize, float minfontSize) => throw new NotImplementedException();

    public string UpdateIndentionText(string text, int _h, int _v) => throw new NotImplementedException();

    /// <summary>
    /// Label and transform may each be null by their types, but the text may not. The shorter
    /// overload drops the two title numbers.
    /// </summary>
    public void UpdateLabelAndSpriteBase(string text, Label? label, Transform? base_sprite_transform, int title_size, int title_num) =>
        throw new NotImplementedException();

    public void UpdateLabelAndSpriteBase(string text, Label? label, Transform? base_sprite_transform) => throw new NotImplementedException();

    public void UpdateJobTitleFontSize(Label JobTitle, int JobID) => throw new NotImplementedException();

    public int GetMaterialSetHaveNumTextSize(int haveNum) => throw new NotImplementedException();
}

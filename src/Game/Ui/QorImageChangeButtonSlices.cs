namespace Vantoria.Game.Ui;

/// <summary>For a stretched picture.</summary>
public class QorImageChangeButtonSlices : PressedPicture<SlicedSprite>;

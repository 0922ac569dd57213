namespace Vantoria.Game.Ui;

/// <summary>For a plain picture.</summary>
public class QorImageChangeButtonSprite : PressedPicture<Sprite>;

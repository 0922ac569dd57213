/*
 * Returns 0 at once, reading none of its arguments, writing nothing.
 */
namespace Vantoria.Content.Preview;

internal static class DrawPictures
{
    public static int Run(string contentFolder, string outFolder, bool isUpright, float tapAt, float[] wanted) => 0;
}

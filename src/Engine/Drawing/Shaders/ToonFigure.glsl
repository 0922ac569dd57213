//@ name Toon/Figure
//@ queue 2000
//@ level 600
//@ tag RenderType Opaque
//@ pass MAIN cull back depth write
//@ pass EDGE cull front depth write detail needs _EdgeSize
//@ include Toys
//@ include Figure

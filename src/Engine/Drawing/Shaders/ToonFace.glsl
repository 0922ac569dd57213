//@ name Toon/Face
//@ queue 2010
//@ tag RenderType Transparent
//@ pass MAIN cull back depth read blend alpha
//@ include Toys
//@ include Face

#pragma once
#include "vcmimedatamap.h"

// Replaces references to main objects in these objects and below them. Each reference is replaced once: if B replaces A,
// and C replaces B, a reference to A becomes one to B.
void SustituyeReferencias(QList<VCMapObjeto *> const &objetos, VCMimeDataMap::Sustituciones const &sustituciones);

// Sub-objects refer to their siblings by identifier only. Where one of the objects got another identifier than before,
// updates the references to it in all of them.
void SustituyeIdsHermanos(QList<VCMapObjeto *> const &objetos, QList<VCIdentificadorPrimario> const &anteriores);

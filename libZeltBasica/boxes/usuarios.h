#pragma once
#include "model/values/vcidentificadortotal.h"
#include <QList>
#include <QSet>

// Returns the main objects of all loaded boxes that use any of the given main objects or plural
// links. One search is enough for all of them.
QList<VCIdentificadorTotal> GetObjetosQueUsanAlguno(QSet<VCIdentificadorTotal> const &usados);

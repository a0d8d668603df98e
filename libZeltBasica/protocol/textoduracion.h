#pragma once

class QDateTime;
class QString;

// "1 día 2 horas 5 segs"; empty for no time at all, a negative one or one without an end. The unit words are translated
// in the caller's context.
QString TextoDuracion(const char *pszContexto, QDateTime const &dtInicio, QDateTime const &dtFin, bool bConMilisegundos);

#pragma once

class QString;
class QWidget;
class VCIdentificadorPrimario;
class VCPVControl;

// Identifiers joined by full stops. All but the last lead from view to view: through the pages and embedded views of forms and
// the views of multi-views; from a form also through form blocks. Null where a path leads nowhere.
VCPVControl *ResolverRutaControl(VCPVControl *pDesde, QString const &szRuta, VCIdentificadorPrimario &idUltimo);
QWidget *GetControlDeRuta(VCPVControl *pDesde, QString const &szRuta);
VCPVControl *GetControlPVCDeRuta(VCPVControl *pDesde, QString const &szRuta);

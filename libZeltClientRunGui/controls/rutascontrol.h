#pragma once

class QString;
class QWidget;
class VCIdentificadorPrimario;
class VCPVControl;

// Follow a path: identifiers separated by full stops. All but the last lead from view to view: through pages and embedded
// views of forms, and views of multi-views; from a form also through form blocks. Return null if the path leads nowhere.
VCPVControl *ResolverRutaControl(VCPVControl *pDesde, QString const &szRuta, VCIdentificadorPrimario &idUltimo);
QWidget *GetControlDeRuta(VCPVControl *pDesde, QString const &szRuta);
VCPVControl *GetControlPVCDeRuta(VCPVControl *pDesde, QString const &szRuta);

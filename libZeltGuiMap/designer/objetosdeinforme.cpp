/*
 * Looks up report objects in the registry of loaded objects or in a box, and moves them in and out
 * of combo boxes. Objects are identified by text here: CargaCombo stores the full id as the data
 * of an entry, Elegido reads it back, and Referencia turns such a text into a reference for the
 * next look-up. An empty text stands for "none". The functions keep no state of their own.
 */
#include "objetosdeinforme.h"
#include "boxes/registry/vcmapestibador.h"
#include "boxes/vcmapcaja.h"
#include "catalogue/genericos.h"
#include "designer/host/vcveradizodesigner.h"
#include "editviews/base/edicion.h"
#include "model/vcmapobjeto.h"
#include <QComboBox>

namespace ObjetosDeInforme {

static VCIdentificadorRef Referencia(QString const &szTexto)
{
    VCIdentificadorRef referencia;
    referencia.SetID(szTexto);
    return referencia;
}

QString TablaDeModelo(QString const &szIdModelo)
{
    QString szTabla, szProceso, szOrden;
    VCVERadizoDesigner::DescomponerIdModelo(szIdModelo, szTabla, szProceso, szOrden);
    return szTabla;
}

VCMapObjeto const *Tabla(QString const &szTabla)
{
    return GetEstibador()->GetObjeto(EMITipoMapObjeto::Tabla, Referencia(szTabla));
}

QString DestinoDeProceso(QString const &szProceso)
{
    // Stays a default reference if the process isn't found, and the text of that is returned.
    VCIdentificadorRef tabla;
    if (VCMapObjeto const *pProceso = GetEstibador()->GetObjeto(EMITipoMapObjeto::Proceso, Referencia(szProceso)))
        pProceso->GetDestino(tabla);
    return tabla.GetTexto();
}

static Lista SegunOrigen(VCMapCaja const *pCaja, EMITipoMapObjeto eTipo, EMIOrigenDeDatos eOrigen, QString const &szTabla)
{
    Lista objetos;
    // Without a box or a table there is nothing to search, and the list stays empty.
    if (pCaja && !szTabla.isEmpty())
        pCaja->GetAllObjetosSegunOrigen(eTipo, eOrigen, Referencia(szTabla), objetos);
    return objetos;
}

Lista ProcesosDeFicha(VCMapCaja const *pCaja, QString const &szTabla)
{
    return SegunOrigen(pCaja, EMITipoMapObjeto::Proceso, EMIOrigenDeDatos::Ficha, szTabla);
}

Lista ChartsDeLista(VCMapCaja const *pCaja, QString const &szTabla)
{
    return SegunOrigen(pCaja, EMITipoMapObjeto::Chart, EMIOrigenDeDatos::Lista, szTabla);
}

void CargaCombo(QComboBox *pCombo, QString const &szNinguno, Lista const &objetos, QString const &szElegido)
{
    // Lives to the end of the function, so the selection by Elige is silent too.
    const QSignalBlocker callado(pCombo);
    pCombo->clear();
    pCombo->addItem(szNinguno, QString());
    for (VCMapObjeto const *pObjeto : objetos) {
        if (pObjeto->TieneEstilo(VCMapObjeto::Privado))
            continue;
        QString szDescriptor;
        pObjeto->GetFullDescriptor(szDescriptor);
        pCombo->addItem(GetIconoTipo(pObjeto->GetTipo()), QStringLiteral("%1 (%2)").arg(szDescriptor, pObjeto->GetNombre()),
                        pObjeto->GetFullID().GetTexto());
    }
    Elige(pCombo, szElegido);
}

void Elige(QComboBox *pCombo, QString const &szReferencia)
{
    const int nEntrada = pCombo->findData(szReferencia);
    // The entry for "none" is searched by its empty data, not taken as index 0, because a caller
    // may have sorted the entries. If there is no such entry, findData gives -1 and nothing is
    // selected.
    pCombo->setCurrentIndex(nEntrada >= 0 ? nEntrada : pCombo->findData(QString()));
}

QString Elegido(QComboBox const *pCombo)
{
    // With nothing selected the data is invalid and gives an empty string, the same as "none".
    return pCombo->currentData().toString();
}

}

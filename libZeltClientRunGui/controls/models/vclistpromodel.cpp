/*
 * Gives each record of a list one row with a text and an optional icon, both worked out when a
 * view asks for them. The Init() overloads settle where the text comes from: a field path is read
 * through m_campo, while any other formula leaves m_szCampo empty and is calculated for the row.
 * data() reads the record first and takes both values from it. Pictures then pass through
 * ConstruirIcono(), which fits them to the size of m_iconoVacio.
 */
#include "vclistpromodel.h"
#include "model/values/vcdato.h"
#include "processes/vcprocesadorlistaclient.h"
#include "protocol/llamadaremota.h"
#include "records/vcclientficha.h"
#include "records/vcmainsucursalrundata.h"
#include <QPainter>
#include <QScopedValueRollback>

VCListProModel::VCListProModel(QObject *pParent)
    : VCModeloDeLista(pParent)
{
    headerLabels.append(QString());
}

void VCListProModel::Init(VCProcesadorListaClient *pLista, QString const &szCampo, QString const &szCampoIcono)
{
    TomaLista(pLista, [&] {
        m_szCampo = szCampo;
        m_campo = VCCampoLista(pLista->GetMapTabla(), szCampo);
        m_campoIcono = VCCampoLista(pLista->GetMapTabla(), szCampoIcono);
    });
}

void VCListProModel::Init(VCProcesadorListaClient *pLista, VCFormula const &formula, QString const &szCampoIcono)
{
    const int nClase = formula.GetClase();
    const bool bCampo = nClase == VCFormula::eCampo || nClase == VCFormula::eRutaCampo;
    m_formula = formula;
    // mid(1) drops the first character of the compact text; the rest is the path. An empty path
    // makes data() calculate m_formula.
    Init(pLista, bCampo ? formula.GetTextoCompacto().mid(1) : QString(), szCampoIcono);
}

void VCListProModel::SetIconoVacio(QIcon const &icono) { m_iconoVacio = icono; }

QVariant VCListProModel::data(QModelIndex const &index, int nRole) const
{
    // Called while views are painted. With messages, a lost server would cause one for each record.
    const QScopedValueRollback<bool> silencio(VCLlamadaRemota::EnSilencio(), true);
    const VCMainSucursalRunData::SoloMuestra muestra;
    const bool bIcono = nRole == Qt::DecorationRole && m_campoIcono.EsValido();
    if ((nRole != Qt::DisplayRole && !bIcono) || !index.isValid() || index.column() != 0)
        return QVariant();
    // Must come before CalcularFormula(), which gets no row.
    const bool bLeida = GetFichaAt(index);
    if (bIcono)
        return ConstruirIcono(bLeida ? m_campoIcono.GetImagen(*m_pLista, index.row(), 0) : QImage());
    if (!bLeida)
        return QVariant();
    return m_szCampo.isEmpty() ? m_pLista->CalcularFormula(m_formula).GetTexto() : m_campo.GetTexto(*m_pLista, index.row(), 0);
}

QIcon VCListProModel::ConstruirIcono(QImage imagen) const
{
    if (imagen.isNull())
        return m_iconoVacio.isNull() ? VCCampoLista::IconoDibujo() : m_iconoVacio;
    if (m_iconoVacio.isNull())
        return QIcon(QPixmap::fromImage(imagen));
    // With a size of 16x16, a picture of 64x32 shrinks to 16x8 and is drawn at (0, 4). One of
    // 10x10 isn't enlarged and is drawn at (3, 3).
    const QSize size = m_iconoVacio.availableSizes().value(0, QSize(16, 16));
    if (imagen.size() == size)
        return QIcon(QPixmap::fromImage(imagen));
    if (imagen.width() > size.width() || imagen.height() > size.height())
        imagen = imagen.scaled(size, Qt::KeepAspectRatio, Qt::SmoothTransformation);
    QPixmap lienzo(size);
    lienzo.fill(Qt::transparent);
    QPainter(&lienzo).drawImage((size.width() - imagen.width()) / 2, (size.height() - imagen.height()) / 2, imagen);
    return QIcon(lienzo);
}

void VCListProModel::SetTabladir(VCTabladir *pTabladir, bool bOrdenar)
{
    Cambia(VCProcesadorLista::eSet, [&](VCProcesadorLista &lista) {
        lista.SetTabladir(pTabladir);
        // A formula has no field to sort by, so the list keeps the order of pTabladir.
        if (bOrdenar && !m_szCampo.isEmpty())
            lista.Ordenar(m_szCampo, false, nullptr);
    });
}

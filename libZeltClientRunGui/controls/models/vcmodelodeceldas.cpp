/*
 * Works out what the cells of a table contain, both for painting, which can't wait for the server,
 * and for callers that need the real values. m_bLecturaEnFondo separates the two: while it is
 * true, data still on its way appears as "...", and copying turns it off to read at once.
 * GetFichaAt() puts the edited copy in place of the stored record, so fields and formulas see the
 * user's changes. GetDataCampo() follows a field to the record that owns it and leaves the final
 * format to derived classes.
 */
#include "vcmodelodeceldas.h"
#include "catalogue/dictionary/campo.h"
#include "catalogue/dictionary/tablaestatica.h"
#include "catalogue/forms/condicionestilo.h"
#include "controls/vcpvcontrol.h"
#include "formula/vcformula.h"
#include "model/values/vccampoobjeto.h"
#include "model/values/vcdato.h"
#include "model/values/vcimagen.h"
#include "model/vcmapobjeto.h"
#include "processes/vcprocesadorlistaclient.h"
#include "protocol/sockets/vcesperaservidor.h"
#include "records/vcclientficha.h"
#include "records/vcregistro.h"
#include "services/dialogs/vcprogressmodaldialog.h"
#include "session/vcmotivofallo.h"
#include "shell/vcwaitcursor.h"
#include "textorico.h"
#include <QApplication>
#include <QClipboard>
#include <QIcon>
#include <QScopedValueRollback>

VCModeloDeCeldas::VCModeloDeCeldas(QObject *pParent)
    : VCModeloDeLista(pParent)
{
    // The connections are queued, so this runs after the function that ended the edit has
    // returned. If another row is being edited by then, m_bOtroMaestro stays set and the reload
    // waits for the end of that edit. The flag is only set when there is a control, so m_pControl
    // isn't checked.
    const auto sale = [this] {
        if (!m_pFichaEdicion && std::exchange(m_bOtroMaestro, false))
            m_pControl->RecalculaDesdeMaestro();
    };
    connect(this, &VCModeloDeCeldas::signalAceptadaEdicionFicha, this, sale, Qt::QueuedConnection);
    connect(this, &VCModeloDeCeldas::signalCanceladaEdicionFicha, this, sale, Qt::QueuedConnection);
}

VCModeloDeCeldas::~VCModeloDeCeldas() = default;

QString VCModeloDeCeldas::Puntos() { return tr("..."); }

QVariant VCModeloDeCeldas::TextoDeTip(QVariant const &valor, VCMapObjeto const *pCampo)
{
    if (valor.type() != QVariant::String)
        return QVariant();
    return EsCampoDeTextoLlano(pCampo) ? TalCual(valor.toString()) : Compuesto(valor.toString());
}

VCModeloDeCeldas::VCContenido::VCContenido(VCFormula const &formula, VCMapObjeto const *pTabla)
    : pFormula(&formula)
{
    const int nClase = formula.GetClase();
    bCampo = nClase == VCFormula::eCampo || nClase == VCFormula::eRutaCampo;
    if (bCampo)
        campo = VCCampoLista(pTabla, formula.GetTextoCompacto().mid(1));
}

// --- Rows --------------------------------------------------------------------------------------------------------------

int VCModeloDeCeldas::rowCount(QModelIndex const &parent) const { return parent.isValid() ? 0 : GetCuenta() + EsEdicionAlta(); }

VCClientFicha *VCModeloDeCeldas::GetFichaAt(QModelIndex const &index) const
{
    // A new record is in row GetCuenta(), which the list itself doesn't have, so the base class
    // can't supply it.
    return index.isValid() && index.row() == FilaEdicion() ? m_pFichaEdicion.get() : VCModeloDeLista::GetFichaAt(index);
}

// Row 0 reads nothing ahead, because m_nAdelantadas starts at 1. Row 1 asks for a batch; if
// OptimizaLecturas() returns 40, rows 2 to 39 return at once and row 40 asks again. A jump back to
// row 5 sets the limit to 6: row 5 asks for nothing, and row 6 starts a new batch.
void VCModeloDeCeldas::AdelantaMaestros(int nFila) const
{
    if (nFila < std::exchange(m_nFilaPedida, nFila))
        m_nAdelantadas = nFila + 1;                       // moving up: each row reads its own masters
    if (nFila < m_nAdelantadas)
        return;
    VCMotivoFallo aparte;                                 // ignores failures here: the row itself may still be readable
    m_nAdelantadas = int(m_pLista->OptimizaLecturas(unsigned(nFila)));
    aparte.DejaDeOir();
    if (VCEsperaServidor::CanceloElUsuario())             // the caller must also stop
        VCMotivoFallo::Anota(aparte.GetError());
}

VCClientFicha *VCModeloDeCeldas::FichaParaPintar(QModelIndex const &index, bool &bPendiente) const
{
    bPendiente = false;
    // The edited record is already in memory, so its row is never pending.
    return !m_bLecturaEnFondo || index.row() == FilaEdicion() ? GetFichaAt(index) : GetFichaLeida(index, bPendiente);
}

bool VCModeloDeCeldas::RemoveAt(unsigned int nPosicion)
{
    // The edit must end while its row is still in the list. The first condition leaves out the new
    // row, whose position is GetCuenta(), and a position that would become -1 as an int and match
    // "no edited row".
    if (nPosicion < unsigned(GetCuenta()) && int(nPosicion) == FilaEdicion())
        DejaFilas();
    return VCModeloDeLista::RemoveAt(nPosicion);
}

// --- Cells -------------------------------------------------------------------------------------------------------------

VCDato VCModeloDeCeldas::Calcula(VCClientFicha *pFicha, VCFormula const &formula) const
{
    return m_pLista->CalcularFormulaConFichaExterna(pFicha, formula);
}

VCMapObjeto const *VCModeloDeCeldas::CalculaCondicionEstilo(VCMapObjeto const *pColumna, VCClientFicha *pFicha) const
{
    VCMapObjeto::Sublista const *pEstilos = pFicha ? pColumna->GetSublista(EMITipoMapObjeto::CondicionEstilo) : nullptr;
    if (!pEstilos)
        return nullptr;
    // The first style that applies wins, so the order of the sublist is the priority. A style
    // without a formula applies to any record that gets as far as it, and hides the styles after
    // it.
    for (VCMapObjeto const *pEstilo : *pEstilos) {
        if (!TieneFormulaCondicionEstilo(pEstilo) || !Calcula(pFicha, GetFormulaCondicionEstilo(pEstilo)).GetValor().IsZero())
            return pEstilo;
    }
    return nullptr;
}

static QVariant ImagenDeCelda(QImage const &imagen, bool bIcono)
{
    if (imagen.isNull())
        return QVariant();
    return bIcono ? QVariant(QIcon(QPixmap::fromImage(imagen))) : QVariant(imagen);
}

QVariant VCModeloDeCeldas::GetDataCampo(QModelIndex const &index, VCClientFicha *pFicha, VCCampoLista const &campo, bool bIcono) const
{
    if (!campo.EsValido())
        return QString();
    // Row -1 means that the values are read at once instead of in the background.
    const int nFila = m_bLecturaEnFondo ? index.row() : -1;
    bool bPendiente;
    VCClientFicha *pDuena = campo.Llega(*m_pLista, pFicha, nFila, index.column(), bPendiente);
    // Without an owner, either a record on the path is still being read, or the path leads to none
    // and the cell stays blank.
    if (!pDuena)
        return bPendiente ? Puntos() : QString();
    if (VCMapObjeto const *pEstatica = campo.GetEstatica()) {
        if (!campo.EsDibujo())
            return GetNombreItemTablaEstatica(pEstatica, campo.GetItem(*pDuena));
        VCImagen const *pImagen = GetImagenItemTablaEstatica(pEstatica, campo.GetItem(*pDuena));
        return pImagen ? ImagenDeCelda(pImagen->GetImage(), bIcono) : QVariant();
    }
    // Texts and pictures of the edited record are loaded at once, because only this record has the user's changes.
    if (campo.EsObjeto() && !campo.CargaObjeto(*pDuena, *m_pLista, pDuena == m_pFichaEdicion.get() ? -1 : nFila, index.column()))
        return campo.EsDibujo() ? QVariant(VCCampoLista::IconoDibujo()) : Puntos();
    if (!campo.EsDibujo())
        return FormateaCampo(index, *pFicha, *pDuena, campo);
    VCCampoObjeto const *pObjeto = pDuena->m_pRegistro->GetCampoObjeto(campo.GetCampo()->GetIdentificador());
    return pObjeto && !pObjeto->IsEmpty() ? ImagenDeCelda(pObjeto->GetImage(), bIcono) : QString();
}

// Loads nothing: if the object isn't in the record yet, the result is empty, just as for an empty
// text.
QString VCModeloDeCeldas::TextoDeObjeto(VCClientFicha &ficha, VCCampoLista const &campo)
{
    QString szTexto;
    VCCampoObjeto const *pObjeto = ficha.m_pRegistro->GetCampoObjeto(campo.GetCampo()->GetIdentificador());
    if (pObjeto && !pObjeto->IsEmpty())
        pObjeto->GetTexto(szTexto);
    return szTexto;
}

QVariant VCModeloDeCeldas::GetTextoSinFormato(QModelIndex const &index, VCFormula const &formula) const
{
    AdelantaMaestros(index.row());
    const VCMotivoFallo motivo;                           // without reply from the server, a master would seem to be missing
    if (VCClientFicha *pFicha = GetFichaAt(index)) {
        // Calculated before motivo is asked, because the formula itself may have to read masters.
        const QString szTexto = Calcula(pFicha, formula).GetTexto();
        return motivo.EsDeRed() ? QVariant() : szTexto;
    }
    return !motivo.EsDeRed() && m_pLista->EstaLeida(unsigned(index.row())) ? QString() : QVariant();      // deleted by another user
}

// --- Copying -----------------------------------------------------------------------------------------------------------

static QString CeldaEntreComillas(QString szCelda)
{
    const QLatin1Char comillas('"');
    // Tabs, line breaks and quotes inside a cell would be taken for the structure of the table.
    // The text 5" x 3 becomes "5"" x 3", and an empty cell becomes "".
    if (!szCelda.isEmpty() && !szCelda.contains(QLatin1Char('\n')) && !szCelda.contains(QLatin1Char('\t')) && !szCelda.contains(comillas))
        return szCelda;
    return comillas + szCelda.replace(comillas, QLatin1String("\"\"")) + comillas;
}

// The cells of a row must be together and in the order of the columns, because only a change of
// row starts a new line. Cells (2,0), (2,1), (3,0), (3,1) give two lines of two cells. The titles
// come from the cells of the first row alone, so the other rows should have the same columns.
void VCModeloDeCeldas::CopiaCeldas(QModelIndexList const &celdas, QWidget *pParent)
{
    const QScopedValueRollback<bool> deVerdad(m_bLecturaEnFondo, false);
    VCProgressModalDialog progreso(tr("Copiando selección..."), tr("Cancelar"), celdas.size(), pParent);
    const VCWaitCursor espera;
    VCMotivoFallo motivo;
    QString szCabecera, szCuerpo;
    for (int i = 0; i < celdas.size(); i++) {
        const QModelIndex celda = celdas.at(i), anterior = celdas.at(qMax(i - 1, 0));
        progreso.setValue(i + 1);
        if (progreso.wasCanceled())
            return;
        if (celda.row() != anterior.row())
            szCuerpo += QLatin1String("\r\n");
        else if (i)
            szCuerpo += QLatin1Char('\t');
        if (celda.row() == celdas.first().row())
            szCabecera += (i ? QStringLiteral("\t") : QString()) + headerData(celda.column(), Qt::Horizontal).toString();
        AdelantaMaestros(celda.row());
        szCuerpo += CeldaEntreComillas(TextoCopiado(celda));
        if (motivo.EsDeRed()) {                           // an incomplete copy would look complete
            progreso.reset();
            m_bLecturaEnFondo = true;                     // cells behind the message box are painted again
            return motivo.Avisa(tr("No se ha podido copiar la selección"));
        }
    }
    if (!szCabecera.isEmpty())
        szCuerpo.prepend(szCabecera + QLatin1String("\r\n"));
    // The clipboard is written only here, so a copy that is cancelled or fails leaves its previous
    // content.
    QApplication::clipboard()->setText(szCuerpo);
}

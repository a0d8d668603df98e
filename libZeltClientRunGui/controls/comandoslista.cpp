/*
 * Asks the user what to do with a list of records and packs the answer in a function that a
 * control runs later, so such functions hold copies of what was typed. The dialogs run event loops
 * in which a control may be closed; pointers to controls are therefore kept as QPointer and tested
 * again afterwards. Conditions are checked before they are accepted. A new field content is first
 * converted to what the field stores, then tried on an empty record, and confirmed if several
 * records would change. The other functions find the current record, keep it current during a
 * change, and collect masters.
 */
#include "comandoslista.h"
#include "boxes/registry/vcmapestibador.h"
#include "browse/pickers/vcdlgcampostree.h"
#include "browse/pickers/vcdlgsubobjetos.h"
#include "browse/pickers/vcfiltrosubobjetos.h"
#include "browse/pickers/vcsubobjetosmodel.h"
#include "catalogue/dictionary/campo.h"
#include "controls/models/limitesdecampo.h"
#include "formula/vccalculador.h"
#include "formula/vcformula.h"
#include "model/vcmapobjeto.h"
#include "numeros.h"
#include "processes/data/vcfichadatos.h"
#include "processes/vcprocesadorlista.h"
#include "properties/formula/vceditorformulasdlg.h"
#include "records/vcficha.h"
#include "records/vcregistro.h"
#include "records/vctabladir.h"
#include "shell/vcwaitcursor.h"
#include "shell/windows/vcmainwindow.h"
#include "textorico.h"
#include "vcpvcontrollista.h"
#include <QCoreApplication>
#include <QInputDialog>
#include <QMessageBox>
#include <QRegularExpression>
#include <QScopeGuard>
#include <QStatusBar>

// Returns an error text if the condition compares a date with a number, or with a text that isn't a date: the result would
// be the same for every record with a date. Otherwise returns an empty text.
static QString ErrorDeFechas(VCMapObjeto const *pTabla, VCFormula const &condicion)
{
    // Groups 1 and 4 are the operands, 2 is a text literal, and 3 an expression in parentheses.
    static const QRegularExpression comparacion(QStringLiteral(
        R"re(((?:("(?:[^"\\]|\\.)*")|(\((?:[^"()]|(?2)|(?3))*\))|[^"()=!<>&|,])++)[=!<>]((?1)))re"));
    // Table and origin are the same, as the condition is about one record. The calculator only
    // checks and keeps its errors to itself, because here just the types of the two operands
    // matter.
    VCCalculador calculador(pTabla, pTabla);
    calculador.m_bSoloVerificar = calculador.m_bCallaErrores = true;
    for (auto it = comparacion.globalMatch(condicion.GetFormula()); it.hasNext();) {
        const QRegularExpressionMatch hallada = it.next();
        // Each comparison is tested in both directions, so a date on the right of the operator is
        // found as well as one on the left.
        for (auto const &[nFecha, nOtro] : {std::pair(1, 4), {4, 1}}) {
            const int nTipo = calculador.Calcular(VCFormula(hallada.captured(nFecha))).GetTipo();
            const VCDato otro = calculador.Calcular(VCFormula(hallada.captured(nOtro)));
            // No error if the first operand is no date or time, if the other is empty, or if the
            // other isn't a number and can be read as a date. A number is always an error, even if
            // it could be converted to a date.
            if ((nTipo != VCDato::eFecha && nTipo != VCDato::eTiempo) || otro.IsEmpty()
                || (otro.GetTipo() != VCDato::eNumero && otro.GetFecha().isValid()))
                continue;
            // Here the operand is read as plain text, not calculated. Typed without quotes,
            // 3/3/2024 is a division in a formula and gives a number, but as text it can be a
            // date. The message then proposes date(2024, 3, 3): the quoted parts of the format are
            // copied literally.
            const QDate tecleada = VCDato(hallada.captured(nOtro)).GetFecha();
            const QString szError = VCPVControlLista::tr("Una fecha se compara con algo que no es una fecha: %1").arg(hallada.captured().trimmed());
            return tecleada.isValid() ? szError + '\n' + VCPVControlLista::tr("Escriba la fecha así: %1").arg(tecleada.toString("'date('yyyy, M, d')'")) : szError;
        }
    }
    return {};
}

// Asks the user for a condition. False: cancelled, or the condition is empty. Repeats the dialog while there
// are errors in the condition, since no record would match it and the list would become empty. The parent, and
// with it the dialog, may be deleted meanwhile.
static bool PideCondicion(VCMapObjeto const *pTabla, QString const &szPara, QWidget *pParent, VCFormula &condicion)
{
    // If the parent destroys the dialog first, the QPointer becomes null and the delete in the
    // guard does nothing. The guard runs on each way out, so no return needs its own cleaning up.
    const QPointer<VCEditorFormulasDlg> pDialogo(new VCEditorFormulasDlg(pParent));
    const auto borra = qScopeGuard([&pDialogo] {
        delete pDialogo;
        // Only a message that starts with the calculator's translated word is cleared; other
        // messages in the status bar stay. The main window may be gone by now, hence the test.
        if (GetMainWindow() && GetMainWindow()->statusBar()->currentMessage().startsWith(QCoreApplication::translate("VCCalculador", "Fórmula")))
            GetMainWindow()->statusBar()->clearMessage();     // an error message about the condition
    });
    pDialogo->SetOrigen(pTabla, pTabla);
    pDialogo->setWindowTitle(pDialogo->windowTitle() + QLatin1String(": ") + szPara);
    // The pointer is tested again after exec(), because the dialog may have been destroyed while
    // it was open. The same dialog is shown again after an error, so the user can correct his
    // text.
    while (pDialogo && pDialogo->exec() == QDialog::Accepted && pDialogo) {
        pDialogo->GetFormula(condicion);
        QString szError;
        // The dates are examined only if the formula itself is correct. Either check leaves its
        // text in szError, which is shown below.
        if (VCCalculador(pTabla, pTabla).Verificar(condicion, szError) && (szError = ErrorDeFechas(pTabla, condicion)).isEmpty())
            return !condicion.IsEmpty();
        VCCalculador::SendMensajeErrorFormula(szError);
    }
    // After a cancel, condicion may still contain the last rejected formula. Callers must not use
    // it when the result is false.
    return false;
}

// The condition is captured by value, since the returned function runs after this one has ended.
// Without a table nothing is asked and the result is empty, as after a cancel.
VCCambioLista PideFiltro(VCMapObjeto const *pTabla, QWidget *pParent)
{
    VCFormula condicion;
    if (!pTabla || !PideCondicion(pTabla, VCPVControlLista::tr("Filtrar"), pParent, condicion))
        return {};
    return [condicion](VCProcesadorLista &lista) { return lista.Filtrar(condicion, true, GetMainWindow()); };
}

VCCambioLista PideOrden(VCMapObjeto const *pTabla)
{
    if (!pTabla)
        return {};
    VCDlgCamposTree dialogo(true, pTabla, true, false, 0, VCFiltroSubObjetos::Dibujo, 0, 0, GetMainWindow());
    dialogo.SetTitulo(VCPVControlLista::tr("Ordenar"), true);
    if (dialogo.exec() != QDialog::Accepted || dialogo.m_szIdCampo.isEmpty())
        return {};
    // Field and direction are copied out of the dialog, which is destroyed on return. The list is
    // inverted only after it was sorted successfully; as InvierteLista() returns true, the result
    // is that of Ordenar().
    return [szCampo = dialogo.m_szIdCampo, bInvertir = dialogo.m_bInvertirOrden](VCProcesadorLista &lista) {
        return lista.Ordenar(szCampo, true, GetMainWindow()) && (!bInvertir || InvierteLista(lista));
    };
}

// Has the signature of a VCCambioLista and always returns true, so it can be used as one without a
// dialog before it.
bool InvierteLista(VCProcesadorLista &lista)
{
    lista.InvertirOrden();
    return true;
}

unsigned int GetDirActual(VCProcesadorLista const &lista)
{
    // The position is kept in the owner of the list. -1, no current record, becomes 4294967295 as
    // unsigned, so one comparison rejects both this and a position beyond the end of a list that
    // has become shorter.
    const unsigned int n = unsigned(lista.GetPropietario()->m_nDirActual);
    return n < lista.GetTabladir().GetCuenta() ? lista.GetTabladir().GetDir(n) : 0;
}

unsigned int GetDirMostrado(VCProcesador const *pProcesador)
{
    // Lists must be handled first: their current record follows from the position, not from
    // GetFicha(). A null processor passes the cast as null and ends in 0.
    if (auto const *pLista = qobject_cast<VCProcesadorLista const *>(pProcesador))
        return GetDirActual(*pLista);
    VCFicha const *pFicha = pProcesador ? pProcesador->GetFicha() : nullptr;
    return pFicha ? pFicha->GetDir() : 0;
}

void CambiaConMismaFicha(VCProcesadorLista &lista, std::function<void()> const &cambio)
{
    // The record is remembered by number, because its position may change. With records 12, 7, 30
    // and position 1, nDir is 7; sorted as 7, 12, 30, it is found at position 0. After the change
    // only the owner is used, and only if it still exists, since the change may have destroyed it.
    const QPointer<VCProcesadorLista> pPropietario(lista.GetPropietario());
    const unsigned int nDir = GetDirActual(lista);
    cambio();
    if (pPropietario)
        pPropietario->m_nDirActual = nDir ? int(pPropietario->m_pTabladir->LocalizarDir(nDir)) : -1;
}

static VCMapObjeto const *PideCampoModificable(VCMapObjeto const *pTabla, QString const &szTitulo)
{
    constexpr unsigned int nSinContenido = VCFiltroSubObjetos::Formula | VCFiltroSubObjetos::MaestroExtension;
    VCDlgSubObjetos dialogo(pTabla, EMITipoMapObjeto::Campo, 0, VCFiltroSubObjetos::Dibujo | nSinContenido, 0, 0, VCSubObjetosModel::eSoloNombre,
                            GetMainWindow());
    dialogo.SetTitulo(szTitulo, true);
    // Null means cancelled. The table must not be null; PideModificarCampo() tests this before the
    // call.
    return dialogo.exec() == QDialog::Accepted ? pTabla->GetObjeto(EMITipoMapObjeto::Campo, dialogo.m_idSubObjeto) : nullptr;
}

static VCMapObjeto const *GetEstatica(VCMapObjeto const *pCampo)
{
    // Null for all other kinds of fields, which both callers take as "no fixed set of items".
    return GetTipoCampoPuntero(pCampo) == EMITipoCampoPuntero::Estatica
        ? GetEstibador()->GetObjeto(EMITipoMapObjeto::TablaEstatica, GetIDTablaEstaticaEnlazada(pCampo)) : nullptr;
}

// Returns what the field stores for a typed text: for items of a static table their identifier, as users see only names.
static std::optional<QString> ContenidoParaCampo(VCMapObjeto const *pCampo, QString szTexto)
{
    QList<VCMapObjeto const *> items;
    if (VCMapObjeto const *pEstatica = GetEstatica(pCampo))
        pEstatica->GetObjetos(EMITipoMapObjeto::TablaEstaticaItem, items);
    // Upper and lower case don't matter: "rojo" finds the item "Rojo". A text that is no item's
    // name goes on to the general conversion below, and EsContenidoDeCampo() then accepts it only
    // if it is the identifier of an item.
    for (VCMapObjeto const *pItem : qAsConst(items)) {
        if (pItem->GetNombre().compare(szTexto, Qt::CaseInsensitive) == 0)
            return pItem->GetIdentificador().GetTexto();
    }
    if (EsCampoAlfabetico(GetTipoCampo(pCampo)))
        return ConSignosDelCampo(pCampo, EnUnaLinea(szTexto));
    if (GetTipoCampo(pCampo) != EMITipoCampo::Objeto || GetTipoCampoObjeto(pCampo) != EMITipoCampoObjeto::Formula)
        return ContenidoTecleado(pCampo, szTexto);
    QString szFormula;
    VCFormula::CambiaNombreCajaPorIdCaja(szTexto, szFormula);
    return szFormula;
}

// Returns whether the field can store the text. A text that doesn't fit would empty the field, and a
// code without a master would point to nothing.
static bool EsContenidoDeCampo(VCProcesadorLista const &lista, VCMapObjeto const *pCampo, QString const &szTexto)
{
    VCMapObjeto const *pTabla = lista.GetMapTabla();
    const EMITipoCampo eTipo = GetTipoCampo(pCampo);
    // An empty text skips this test and is accepted below, as it clears the field. Any other text
    // must be the identifier of an existing item.
    if (VCMapObjeto const *pEstatica = szTexto.isEmpty() ? nullptr : GetEstatica(pCampo))
        return pEstatica->GetObjeto(EMITipoMapObjeto::TablaEstaticaItem, VCIdentificadorPrimario(szTexto));
    if (szTexto.isEmpty() || eTipo == EMITipoCampo::Objeto)
        return true;
    if (!MotivoSinSitio(pCampo, szTexto).isEmpty())
        return false;
    const int nCampo = pTabla->LocalizaObjeto(pCampo);
    // The text is tried on an empty record that is discarded on return, so no record of the list
    // is touched.
    const std::unique_ptr<VCFichaDatos> pFicha(static_cast<VCFichaDatos const *>(lista.GetFicha())->CreaVacia());
    pFicha->SetCampo(nCampo, VCDato(szTexto));
    // A text field that is still empty has lost the text, so this is refused. For other types an
    // empty result is accepted.
    if (pFicha->IsEmpty(nCampo))
        return !EsCampoAlfabetico(eTipo);
    if (GetTipoCampoPuntero(pCampo) != EMITipoCampoPuntero::Maestro || !GetIDCampoPadre(pCampo).IsEmpty())
        return true;                                      // the master of a sub-master's code depends on the record
    // The trial record now contains the code, so its master can be looked up. Record number 0
    // means that there is none with this code.
    VCFicha const *pMaestro = pFicha->TicarMaestro(pCampo->GetIdentificador());
    return pMaestro && pMaestro->GetDir();
}

static bool PideContenido(VCProcesadorLista const &lista, VCMapObjeto const *pCampo, VCDato &dato)
{
    QInputDialog dialogo(GetMainWindow());
    // The count is that of the list passed in. PideModificarCampo() passes a copy that is already
    // filtered, so the user sees how many records will change.
    const QString szFichas = QLocale().toString(lista.GetTabladir().GetCuenta()) + QLatin1Char(' ') + lista.GetMapTabla()->GetNombre();
    dialogo.setWindowTitle(VCPVControlLista::tr("Modifica campo") + QLatin1String(": ") + pCampo->GetNombre());
    dialogo.setLabelText(VCPVControlLista::tr("Nuevo contenido para %1:").arg(szFichas));
    dialogo.resize(360, dialogo.sizeHint().height());
    while (dialogo.exec() == QDialog::Accepted) {
        const std::optional<QString> contenido = ContenidoParaCampo(pCampo, dialogo.textValue());
        // No value and an empty text both give an empty dato, but the next test keeps them apart:
        // the first is refused, the second clears the field.
        dato = VCDato(contenido.value_or(QString()));
        if (contenido && EsContenidoDeCampo(lista, pCampo, *contenido)) {
            const QString szPregunta = VCPVControlLista::tr("¿Poner \"%1\" en el campo \"%2\" de %3?").arg(dialogo.textValue(), pCampo->GetNombre(), szFichas);
            // One record or none is changed without a question. After a "No" the input dialog
            // appears again with the typed text.
            if (lista.GetTabladir().GetCuenta() < 2
                || QMessageBox::question(GetMainWindow(), dialogo.windowTitle(), TalCual(szPregunta), QMessageBox::Yes | QMessageBox::No,
                                         QMessageBox::No) == QMessageBox::Yes)
                return true;
            continue;
        }
        const QString szAviso = VCPVControlLista::tr("\"%1\" no es un contenido de %2").arg(dialogo.textValue(), pCampo->GetNombre());
        // The reason may be empty; trimmed() then removes the line break that join() has left at
        // the end.
        QMessageBox::warning(GetMainWindow(), dialogo.windowTitle(), TalCual(QStringList({szAviso, MotivoSinSitio(pCampo, dato.GetTexto())}).join('\n').trimmed()));
    }
    return false;
}

VCCambioLista PideModificarCampo(VCProcesadorLista *pAbierta, bool bConCondicion, QWidget *pParent)
{
    const QPointer<QWidget> padre(pParent);
    const QPointer<VCProcesadorLista> pLista(pAbierta);              // the control may be closed meanwhile
    VCMapObjeto const *pTabla = pLista ? pLista->GetMapTabla() : nullptr;
    const QString szTitulo = bConCondicion ? VCPVControlLista::tr("Modificar campo si...") : VCPVControlLista::tr("Modificar campo");
    VCMapObjeto const *pCampo = pTabla ? PideCampoModificable(pTabla, szTitulo) : nullptr;
    VCFormula condicion;
    VCDato contenido;
    // The list is tested last, after the dialogs in which it may have been closed, and before it
    // is duplicated below.
    if (!pCampo || (bConCondicion && !PideCondicion(pTabla, szTitulo, padre, condicion)) || !pLista)
        return {};
    // The condition filters a copy, so the open list keeps its records while the user is asked,
    // and also if he cancels. The copy is deleted on return.
    const std::unique_ptr<VCProcesadorLista> pCambian(static_cast<VCProcesadorLista *>(pLista->DuplicarProcesador()));
    if ((bConCondicion && !pCambian->Filtrar(condicion, true, GetMainWindow())) || !PideContenido(*pCambian, pCampo, contenido) || !pLista)
        return {};
    // The condition is applied again to the list that the function receives, not to the filtered
    // copy. pCampo is captured as a plain pointer, so the field's map object must still exist when
    // the function runs.
    return [=](VCProcesadorLista &lista) {
        const VCWaitCursor espera;
        VCDato dato(contenido);
        if (bConCondicion)
            lista.AllFichasModificarCampoSi(condicion, pCampo->GetIdentificador(), dato);
        else
            lista.AllFichasModificarCampo(pCampo->GetIdentificador(), dato);
        return true;
    };
}

// Only fields that point to a master table contain its code. For other pointers, finds the master of each record.
VCProcesadorLista *CargaMaestros(VCProcesadorLista &lista, VCIdentificadorPrimario const &idCampo)
{
    VCMapObjeto const *pCampo = lista.GetMapTabla()->GetObjeto(EMITipoMapObjeto::Campo, idCampo);
    if (GetTipoCampoPuntero(pCampo) == EMITipoCampoPuntero::Maestro)
        return lista.CargarMaestros(idCampo, false);
    // The masters are collected in a new list of the linked table. Records without a master add
    // nothing; records that share one each call AddDir() with the same number.
    std::unique_ptr<VCProcesadorLista> pMaestros(static_cast<VCProcesadorLista *>(lista.CrearProcesadorLista(GetIDTablaEnlazada(pCampo))));
    const bool bEntera = pMaestros && lista.RecorreFichas(nullptr, [&](unsigned int, unsigned int) {
        VCFicha const *pMaestro = lista.GetFicha()->TicarMaestro(idCampo);
        if (pMaestro && pMaestro->GetDir())
            pMaestros->AddDir(pMaestro->GetDir());
    });
    // If the walk was interrupted, the incomplete list is deleted and the caller gets null instead
    // of a part of the masters.
    return bEntera ? pMaestros.release() : nullptr;
}

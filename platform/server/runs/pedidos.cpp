/*
 * Finds out whether the program itself sends a given process or search to the server.
 * LoEnvianSusCajas() visits the boxes that the run can reach and tries three sources in each:
 * objects that use the request, script files in the box's folders, and scripts of event slots. The
 * first match ends the search. Objects are judged by the command and mode of their instructions.
 * Scripts are judged by text alone: the quoted name and a server call must both occur, but needn't
 * belong together.
 */
#include "pedidos.h"
#include "boxes/files/vcbankdir.h"
#include "boxes/files/vcbankfile.h"
#include "boxes/registry/vcmapestibador.h"
#include "boxes/vcmapcaja.h"
#include "catalogue/processes/eventoslot.h"
#include "catalogue/processes/instruccion.h"
#include "model/values/vcidentificadortotalconusos.h"
#include "model/vcfoundmapobjetos.h"
#include "processes/instructions/tablainstrucciones.h"
#include "vcejecucion.h"
#include <QRegularExpression>

using Comando = EMIComandoInstruccion;

static bool DisparaEnServidor(VCMapObjeto const *pBloque)
{
    // Instructions can contain others, so the search descends through every level. A block without
    // a sublist of instructions gives false.
    VCContenedorMapObjetos::Sublista const *pInstrucciones = pBloque->GetSublista(EMITipoMapObjeto::Instruccion);
    return pInstrucciones && std::any_of(pInstrucciones->begin(), pInstrucciones->end(), [](VCMapObjeto const *pInstr) {
        constexpr int nServidor = 2;                     // values from this one on: on the server
        return (GetComandoInstruccion(pInstr) == Comando::DispararObjeto && GetEleccionInstruccion(pInstr, 2) >= nServidor)
            || DisparaEnServidor(pInstr);
    });
}

static bool LoEnvia(VCMapObjeto const *pUsuario)
{
    if (pUsuario->GetTipo() != EMITipoMapObjeto::Instruccion)
        return false;
    const Comando eComando = GetComandoInstruccion(pUsuario);
    if (eComando == Comando::EjecutarProceso) {
        const auto eModo = EMIModoEjecucionInstruccion(GetEleccionInstruccion(pUsuario, 2));
        return eModo == EMIModoEjecucionInstruccion::ServidorSincrono || eModo == EMIModoEjecucionInstruccion::ServidorAsincrono;
    }
    // This command has no server mode that is checked here, so the whole enclosing process is
    // searched instead. The loop climbs through nested instructions: for one inside another it
    // takes two steps. It relies on an ancestor of another type.
    VCMapObjeto const *pProceso = pUsuario;
    while (pProceso->GetTipo() == EMITipoMapObjeto::Instruccion)
        pProceso = pProceso->GetObjetoPadre();
    return eComando == Comando::CrearManejadorObjeto && DisparaEnServidor(pProceso);
}

static bool LoEnviaUnScript(QString const &szScript, QRegularExpression const &nombre)
{
    // Accepts 2 or 3 as a whole number, or a dotted name with RunInServer: "exec(2," matches,
    // while "exec(1," and "exec(25," don't.
    static const QRegularExpression enServidor(QStringLiteral(R"(\bexec\s*\(\s*([23]\b|[\w.]*RunInServer))"));
    return szScript.contains(nombre) && szScript.contains(enServidor);
}

static bool LoEnviaUnScript(VCBankDir const &carpeta, QRegularExpression const &nombre)
{
    static constexpr char const *aExtensiones[] = {".js", ".qml", ".html"};
    return std::any_of(carpeta.GetItems().begin(), carpeta.GetItems().end(), [&](VCBankItem *pItem) {
        if (auto const *pCarpeta = qobject_cast<VCBankDir const *>(pItem))
            return LoEnviaUnScript(*pCarpeta, nombre);
        // The extension is tested first, so the text of other files is never requested. A file
        // whose text can't be obtained counts as no match.
        QString szTexto;
        auto const *pFichero = qobject_cast<VCBankFile const *>(pItem);
        const bool bScript = pFichero && std::any_of(std::begin(aExtensiones), std::end(aExtensiones), [pFichero](char const *pszExtension) {
            return pFichero->m_szNombre.endsWith(QLatin1String(pszExtension), Qt::CaseInsensitive);
        });
        return bScript && pFichero->GetTexto(szTexto) && LoEnviaUnScript(szTexto, nombre);
    });
}

bool LoEnvianSusCajas(VCEjecucion &ejecucion, VCMapObjeto const *pPedido)
{
    // Escaped because it becomes part of a pattern. For a request named Alta, 'Alta' and
    // "CAJA/Alta" match, but 'AltaNueva' doesn't, since a quote must follow the name.
    const QString szNombre = QRegularExpression::escape(pPedido->GetIdentificador().GetTexto());
    const QRegularExpression nombre(QStringLiteral(R"(['"/]%1['"])").arg(szNombre), QRegularExpression::CaseInsensitiveOption);
    const VCIdentificadorTotal id(pPedido->GetTipo(), pPedido->GetFullID());
    for (VCMapCaja const *pCaja : GetEstibador()->GetAllCajas()) {
        if (!ejecucion.Alcanza(pCaja->m_szID))
            continue;
        QList<VCIdentificadorTotalConUsos> usuarios;
        pCaja->GetObjetosQueLoUsan(id, usuarios);
        for (VCIdentificadorTotalConUsos const &usuario : qAsConst(usuarios)) {
            if (std::any_of(usuario.m_aUsos.begin(), usuario.m_aUsos.end(), [](auto const &uso) { return LoEnvia(uso.m_pMapObjeto); }))
                return true;
        }
        if (LoEnviaUnScript(pCaja->m_bankDir, nombre))
            return true;
        VCFoundMapObjetos manejadores;
        // The content search only supplies candidates. Objects other than event slots are skipped,
        // and a slot's script must still pass both patterns.
        pCaja->GetObjetosByContent(pPedido->GetIdentificador().GetTexto(), manejadores, Qt::CaseInsensitive);
        for (VCFoundMOItem const *pItem : manejadores.GetItems()) {
            if (pItem->m_pMapObjeto->GetTipo() == EMITipoMapObjeto::EventoSlot
                && LoEnviaUnScript(GetFileScriptEventoSlot(pItem->m_pMapObjeto), nombre))
                return true;
        }
    }
    return false;
}

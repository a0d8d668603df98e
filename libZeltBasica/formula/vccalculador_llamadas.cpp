/*
 * Runs the calls a formula makes outside its own functions: to a map function, to a library
 * function or to a function on a remote server. The evaluated arguments lie side by side in a, and
 * the result overwrites a[0], so a must have one slot even when n is 0. While m_bSoloVerificar is
 * set, libraries and remote functions aren't run and yield an empty VCValorFormula.
 */
#include "vccalculador.h"
#include "processes/vcintento.h"
#include "protocol/remotorun.h"
#include "protocol/sockets/vckrtlblockingsocket.h"
#include "services/libraries/vcdllrun.h"
#include "services/libraries/vcgestordllrun.h"
#include "vcanalisisformula.h"
#include <QCoreApplication>

// Calls a function by fun:, dll: or rfc:. The result replaces the first argument.
void VCCalculador::EvaluaLlamada(VCNombreFormula const &nombre, VCValorFormula *a, int n)
{
    // Copies the arguments from nDesde on; rfc: passes 3, because the first three are the server,
    // the user and the password.
    const auto argumentos = [a, n](int nDesde) {
        QList<VCDato> lista;
        for (int i = nDesde; i < n; i++)
            lista.append(a[i].GetDato());
        return lista;
    };
    switch (nombre.eClase) {
    case VCNombreFormula::Funcion: {
        VCMapObjeto const *pFuncion = ExigeFuncion(nombre);
        QList<VCDato> lista = argumentos(0);
        a[0] = VCValorFormula(RunMapFuncion(pFuncion, lista));
        break;
    }
    case VCNombreFormula::Libreria: {
        // A check only looks up the function's map object, because the libraries may not be available yet.
        const std::shared_ptr<VCDllRun> pDll = m_bSoloVerificar ? nullptr : GetGestorRunDll()->GetDll(nombre.ref.GetTexto());
        if (m_bSoloVerificar)
            ExigeFuncionLibreria(nombre);
        else if (!pDll)
            throwErrorDllInexistente(nombre);
        a[0] = pDll ? VCValorFormula(pDll->RunFuncion(nombre.id, argumentos(0))) : VCValorFormula();
        break;
    }
    case VCNombreFormula::Remota: {
        if (m_bSoloVerificar) {
            a[0] = VCValorFormula();
            break;
        }
        VCDato resultado;
        unsigned short nError = 0;
        bool bFirme = false;
        const std::shared_ptr<void> pMarca = VCIntento::MarcaPorAhora();
        const bool bHecha = RemotoRunFuncionRemota(a[0].GetTexto(), VCIdentificadorPrimario(nombre.szNombre), nombre.id, a[1].GetTexto(),
                                                   a[2].GetTexto(), argumentos(3), resultado, nError, nullptr, &bFirme);
        // This comes before the test of bHecha, so a call that set bFirme is reported to VCIntento
        // even if it then counts as failed.
        if (bFirme)
            VCIntento::NoSeDeshace(QStringLiteral("rfc:%1.%2").arg(nombre.szNombre, nombre.id.GetTexto()));
        if (!bHecha) {
            // nError stays 0 if the connection failed.
            throw QCoreApplication::translate("VCCalculador", "Error. Función remota %1: %2")
                .arg(nombre.id.GetTexto(), VCKrtlBlockingSocket::GetMensajeError(nError ? nError : 1));
        }
        a[0] = VCValorFormula(resultado);
        break;
    }
    default: break;
    }
}

// Script files, by the identifier of their box and their path in its bank, and the files that they include.
#include "boxes/textoyrutas.h"
#include "boxes/files/vcbankdir.h"
#include "boxes/files/vcbankfile.h"
#include "boxes/vcmapcaja.h"
#include "vcmapestibador.h"
#include <QVector>

static const QLatin1String szInclude("#include");

static void AgregaTexto(QByteArray &baTexto, QByteArray const &baNuevo)
{
    baTexto += baNuevo;
    if (!baTexto.isEmpty() && !baTexto.endsWith('\n'))
        baTexto += '\n';
}

// Reads the include that stands at n and goes to the next line. The path is empty when there is none between quotes.
static bool LeeInclude(QByteArray const &baTexto, int &n, QString &szPath)
{
    char const *p = baTexto.constData();
    if (qstrncmp(p + n, szInclude.data(), uint(szInclude.size())))
        return false;
    n += szInclude.size();
    szPath.clear();
    int nComilla = n;
    while (p[nComilla] == ' ' || p[nComilla] == '\n')
        nComilla++;
    const int nFin = p[nComilla] == '"' ? baTexto.indexOf('"', nComilla + 1) : -1;
    if (nFin >= 0) {
        szPath = QString::fromUtf8(baTexto.mid(nComilla + 1, nFin - nComilla - 1).constData());
        n = nFin;
    }
    const int nLinea = baTexto.indexOf('\n', n);
    n = nLinea < 0 ? baTexto.size() : nLinea + 1;
    return true;
}

static QList<VCBankFile *> GetScripts(VCBankDir const *pDir)
{
    QList<VCBankFile *> ficheros;
    for (VCBankItem *pItem : pDir->GetItems()) {
        VCBankFile *pFichero = dynamic_cast<VCBankFile *>(pItem);
        if (pFichero && pFichero->GetExtension().toLower() == QLatin1String("js"))
            ficheros.append(pFichero);
    }
    return ficheros;
}

VCBankItem *VCMapEstibador::GetFileScript(QString const &szPath, VCMapCaja **ppCaja)
{
    const int nBarra = szPath.indexOf(QLatin1Char('/'));
    VCMapCaja *pCaja = nBarra > 0 ? GetCaja(szPath.left(nBarra)) : nullptr;
    if (pCaja && ppCaja)
        *ppCaja = pCaja;
    return pCaja ? pCaja->m_bankDir.GetItemFromPath(szPath.mid(nBarra + 1)) : nullptr;
}

// --- To run ------------------------------------------------------------------------------------------------------------

// The scripts of a folder go into baCarpeta instead.
QByteArray const &VCMapEstibador::GetFileScriptConIncludesResueltos(QString const &szPath, QByteArray &baCarpeta)
{
    static const QByteArray baNada;
    // One at a time: two threads that enter a loop of includes from both ends would wait for one another.
    static QRecursiveMutex mutex;
    static QVector<VCBankFile const *> abiertos;          // that are being resolved: one that includes itself adds nothing
    const QMutexLocker cierre(&mutex);

    VCBankItem *pItem = GetFileScript(szPath);
    if (VCBankDir const *pDir = dynamic_cast<VCBankDir *>(pItem)) {
        for (VCBankFile const *pFichero : GetScripts(pDir)) {
            QByteArray baSuyo;
            if (QByteArray const &baTexto = GetFileScriptConIncludesResueltos(pFichero->GetFullPath(), baSuyo); !baTexto.isEmpty())
                AgregaTexto(baCarpeta, baTexto);
        }
    }
    VCBankFile *pFichero = dynamic_cast<VCBankFile *>(pItem);
    if (!pFichero || abiertos.contains(pFichero))
        return baNada;
    const auto resuelve = [&](QByteArray const &baContenido) {
        abiertos.append(pFichero);
        const QByteArray baTexto = ResolverIncludesFileScript(baContenido);
        abiertos.removeLast();
        return baTexto.isEmpty() ? baContenido : baTexto;
    };
    if (abiertos.isEmpty())
        return pFichero->GetContenidoResuelto(resuelve);
    // Inside another it may lack what is being resolved: that text is not kept as its own.
    QMutexLocker delFichero(&pFichero->m_mutex);
    const QByteArray baContenido = pFichero->m_baContenido;
    delFichero.unlock();
    return baCarpeta = resuelve(baContenido);
}

// Empty when nothing was included.
QByteArray VCMapEstibador::ResolverIncludesFileScript(QByteArray const &baTexto)
{
    QByteArray baResuelto;
    QString szPath;
    int n = saltarComentariosScript(baTexto.constData(), 0);
    while (LeeInclude(baTexto, n, szPath)) {
        QByteArray baCarpeta;
        QByteArray const &baFichero = GetFileScriptConIncludesResueltos(szPath, baCarpeta);
        if (!baFichero.isEmpty() || !baCarpeta.isEmpty())
            AgregaTexto(baResuelto, baFichero.isEmpty() ? baCarpeta : baFichero);
        n = saltarComentariosScript(baTexto.constData(), n);
    }
    return baResuelto.isEmpty() ? baResuelto : baResuelto + baTexto.mid(n);
}

// --- To edit: comments stay, and so does the bank -------------------------------------------------------------------------

namespace {

class ExpansionEditor
{
public:
    QByteArray Expande(QByteArray const &baTexto, VCMapCaja const *pCaja)
    {
        QByteArray baExpandido;
        QString szPath;
        int n = 0;
        const auto copiaComentarios = [&] {
            const int nCodigo = saltarComentariosScript(baTexto.constData(), n);
            baExpandido += baTexto.mid(n, nCodigo - n);
            n = nCodigo;
        };
        copiaComentarios();
        while (LeeInclude(baTexto, n, szPath)) {
            if (pCaja)
                pCaja->ResolverMacrosJavaScript_Path(szPath);
            VCMapCaja *pSuya = nullptr;
            VCBankItem *pItem = GetEstibador()->GetFileScript(szPath, &pSuya);
            VCBankDir const *pDir = dynamic_cast<VCBankDir *>(pItem);
            const QList<VCBankFile *> ficheros = pDir ? GetScripts(pDir) : QList<VCBankFile *> {dynamic_cast<VCBankFile *>(pItem)};
            for (VCBankFile const *pFichero : ficheros) {
                if (!pFichero || m_abiertos.contains(pFichero))
                    continue;
                m_abiertos.append(pFichero);
                AgregaTexto(baExpandido, Expande(pFichero->m_baContenido, pSuya));
                m_abiertos.removeLast();
            }
            copiaComentarios();
        }
        return baExpandido.isEmpty() ? baTexto : baExpandido + baTexto.mid(n);
    }

private:
    QVector<VCBankFile const *> m_abiertos;
};

}

QByteArray VCMapEstibador::ResolverIncludesFileScript_ModoEdicion(QByteArray const &baTexto, VCMapCaja const *pCaja)
{
    return ExpansionEditor().Expande(baTexto, pCaja);
}

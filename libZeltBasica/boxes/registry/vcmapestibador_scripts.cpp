// Finds script files by their path, BOX/FOLDER/FILE, and replaces their includes by the included files.
#include "boxes/files/vcbankdir.h"
#include "boxes/files/vcbankfile.h"
#include "boxes/sendasscript.h"
#include "boxes/vcmapcaja.h"
#include "vcmapestibador.h"
#include <QVector>
#include <algorithm>
#include <cstring>

static const QLatin1String szInclude("#include");

static void AgregaTexto(QByteArray &baTexto, QByteArray const &baNuevo)
{
    baTexto += baNuevo;
    if (!baTexto.isEmpty() && !baTexto.endsWith('\n'))
        baTexto += '\n';
}

int saltarComentariosScript(char const *pTexto, int nDesde)
{
    char const *p = pTexto + nDesde;
    for (;;) {
        while (*p == ' ' || *p == '\n')
            p++;
        if (p[0] == '/' && p[1] == '/') {
            while (*p && *p != '\n')
                p++;
        } else if (p[0] == '/' && p[1] == '*') {
            char const *pFin = strstr(p + 2, "*/");
            p = pFin ? pFin + 2 : p + strlen(p);
        } else {
            return int(p - pTexto);
        }
    }
}

// Reads the #include at n and sets n to the next line. False: there is no #include at n.
// szPath is empty if no path in quotes follows.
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

// --- For running -------------------------------------------------------------------------------------------------------

// Returns the contents of a file, or of all scripts in a folder.
static QVector<QByteArray> GetContenidos(VCBankItem *pItem)
{
    QVector<QByteArray> contenidos;
    if (VCBankDir const *pDir = dynamic_cast<VCBankDir *>(pItem)) {
        for (VCBankFile const *pFichero : GetScripts(pDir))
            contenidos.append(pFichero->CopiaContenido());
    } else if (VCBankFile const *pFichero = dynamic_cast<VCBankFile *>(pItem)) {
        contenidos.append(pFichero->CopiaContenido());
    }
    return contenidos;
}

// True: both share their data, so the content hasn't changed. Its address can't be reused while a copy exists.
static bool EsElMismo(QByteArray const &uno, QByteArray const &otro) { return uno.constData() == otro.constData(); }

// Returns the text of a file with its includes. For a folder it returns nothing, and
// appends the texts of the scripts to baCarpeta.
QByteArray const &VCMapEstibador::GetFileScriptConIncludesResueltos(QString const &szPath, QByteArray &baCarpeta)
{
    static const QByteArray baNada;
    // One mutex for all files: with one for each file, two threads could block each other if files include one another.
    static QRecursiveMutex mutex;
    // Files that are being resolved: a file that includes itself adds nothing.
    static QVector<VCBankFile const *> abiertos;
    static decltype(VCBankFile::Resuelto::incluidos) incluidos;              // paths and contents that they include
    const QMutexLocker cierre(&mutex);

    VCBankItem *pItem = GetFileScript(szPath);
    if (!abiertos.isEmpty())
        incluidos.append({szPath, GetContenidos(pItem)});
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
    const QByteArray baContenido = pFichero->CopiaContenido();
    const auto resuelve = [&] {
        abiertos.append(pFichero);
        const QByteArray baTexto = ResolverIncludesFileScript(baContenido);
        abiertos.removeLast();
        return baTexto.isEmpty() ? baContenido : baTexto;
    };
    // An included file may lack files that are being resolved, to prevent endless recursion. So its text isn't cached.
    if (!abiertos.isEmpty())
        return baCarpeta = resuelve();
    VCBankFile::Resuelto &resuelto = pFichero->m_resuelto;
    const bool bVigente = EsElMismo(resuelto.baContenido, baContenido)
        && std::all_of(resuelto.incluidos.cbegin(), resuelto.incluidos.cend(), [this](auto const &incluido) {
               const QVector<QByteArray> ahora = GetContenidos(GetFileScript(incluido.first));
               return std::equal(ahora.cbegin(), ahora.cend(), incluido.second.cbegin(), incluido.second.cend(), EsElMismo);
           });
    if (!bVigente) {
        incluidos.clear();
        const QByteArray baTexto = resuelve();
        resuelto = {baContenido, baTexto, std::exchange(incluidos, {})};
    }
    static thread_local QByteArray baDelHilo;             // a copy, as another thread may replace the text
    return baDelHilo = resuelto.baTexto;
}

// Returns an empty text if nothing was included.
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

// --- For editing: keeps the comments, and caches nothing ------------------------------------------------------------------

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
            if (!pItem || (pCaja && pSuya != pCaja && !pCaja->HeredasDeLaCaja_Recursivo(pSuya->m_szID)))
                m_aszPerdidos.append(GetEstibador()->ObtenerPathLegibleFileScript(szPath));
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

    QStringList m_aszPerdidos;

private:
    QVector<VCBankFile const *> m_abiertos;
};

}

QStringList GetIncludesPerdidos(QByteArray const &baTexto, VCMapCaja const *pCaja)
{
    ExpansionEditor expansion;
    expansion.Expande(baTexto, pCaja);
    expansion.m_aszPerdidos.removeDuplicates();
    return expansion.m_aszPerdidos;
}

QByteArray VCMapEstibador::ResolverIncludesFileScript_ModoEdicion(QByteArray const &baTexto, VCMapCaja const *pCaja)
{
    return ExpansionEditor().Expande(baTexto, pCaja);
}

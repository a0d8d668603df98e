/*
 * Deploys the boxes of a solution as instances and removes single instances. VerboDeploy() takes a
 * Despliegue through LeeCarpeta(), if a folder is given, then ReuneCajas() and Aplica(). The first
 * two fill the object's tables and check them, and Aplica() relies on these tables when it writes
 * files and rows. A step that fails leaves its reason in m_szError and stops the chain.
 * VerboRemove() works without that class: it asks for the name again, checks for heirs and recent
 * sessions, and deletes the rows in one write.
 */
#include "boxes/vcmapcaja.h"
#include "ficheros.h"
#include "protocol/cargaskrtl.h"
#include "services/sessions/vcengancheinfo.h"
#include "services/sessions/vcsitio.h"
#include "vcalmacen.h"
#include "vccatalogo.h"
#include "records/vcfichas.h"
#include "versions/vcsoluciones.h"
#include "vcsesiones.h"
#include "verbos.h"
#include <QDir>
#include <QScopeGuard>
#include <QTextStream>
#include <cstdio>

namespace {
// Collects and checks all changes of a deployment before it makes them.
class Despliegue
{
public:
    // The catalogue is read here and stays unchanged, so all steps decide from the same state. An
    // object therefore serves for one deployment.
    Despliegue(VCAlmacen &almacen, QString const &szSolucion)
        : m_almacen(almacen), m_soluciones(almacen), m_catalogo(almacen), m_szSolucion(szSolucion) {}

    bool LeeCarpeta(QString const &szCarpeta);
    bool ReuneCajas();
    bool Aplica();
    QString m_szError;
    QStringList m_lineas;                    // output of the verb: one line for each instance

private:
    struct Caja {
        // The solution in which the box was found, which for an inherited box can be another than
        // m_szSolucion.
        QString szSolucion;
        QByteArray imagen;
        VCCabeceraCaja cabecera;
    };
    // Returns false so that a step can end with "return Falla(...)" or with "condition ||
    // Falla(...)".
    bool Falla(QString const &szError)
    {
        m_szError = szError;
        return false;
    }
    // szHeredera only serves for the error message.
    bool AnadeCaja(QString const &szCaja, QString const &szHeredera);
    // 0 if the box has no instance yet.
    qint32 InstanciaDe(QString const &szCaja) const;
    QString IdentificadorLibre(VCCabeceraCaja const &cabecera) const;

    VCAlmacen &m_almacen;
    VCSoluciones m_soluciones;
    const VCCatalogo m_catalogo;
    QString m_szSolucion;
    QMap<QString, QByteArray> m_nuevas;      // images of the folder's boxes, as they will be stored
    QStringList m_adjuntos;                  // other files in the folder
    QMap<QString, Caja> m_cajas;             // boxes of the solution, and all that they inherit
    QStringList m_orden;                     // the keys of m_cajas, each after the boxes that it inherits
    QMap<QString, qint32> m_codigos;         // instance of each box
};
}

bool Despliegue::LeeCarpeta(QString const &szCarpeta)
{
    // A lock counts only if its session was used since this time. With a lifetime of 100 seconds
    // and a clock at 1000, a session last used at 899 no longer blocks, while one used at 900
    // does.
    const qint64 nCaducadas = VCSesiones::Ahora() - VCSesiones::GetVida(VCEngancheInfo::eDesarrollo);
    const QFileInfoList ficheros = QDir(szCarpeta).entryInfoList(QDir::Files, QDir::Name);
    for (QFileInfo const &info : ficheros) {
        const QString szNombre = info.fileName();
        if (!VCSoluciones::EsNombreCaja(szNombre)) {
            // Whatever isn't named like a box goes along as an attached file. Subfolders are not
            // read.
            m_adjuntos.append(info.absoluteFilePath());
            continue;
        }
        QFile fichero(info.absoluteFilePath());
        // A file that can't be opened gives an empty image, which goes through the same check as
        // the others.
        const QByteArray imagen = fichero.open(QIODevice::ReadOnly) ? fichero.readAll() : QByteArray();
        if (!VCSoluciones::CargaEntera(szNombre, imagen))
            return Falla(QStringLiteral("%1 doesn't load").arg(info.filePath()));
        const bool bBloqueada = !m_almacen.Valor(QStringLiteral("SELECT b.sesion FROM bloqueos b JOIN sesiones s ON s.numero = b.sesion"
                                                                " WHERE b.solucion = ? AND b.caja = ? AND s.uso >= ?"),
                                                 {m_szSolucion, szNombre, nCaducadas}).isNull();
        if (bBloqueada)
            return Falla(QStringLiteral("%1 is being edited by a developer").arg(szNombre));
        // Keeps the image that Numera() returns, not the file's own bytes. The later steps store
        // and compare this one.
        m_nuevas.insert(szNombre, m_soluciones.Numera(m_szSolucion, imagen));
    }
    return !m_nuevas.isEmpty() || Falla(QStringLiteral("%1 holds no boxes").arg(szCarpeta));
}

qint32 Despliegue::InstanciaDe(QString const &szCaja) const
{
    for (VCInstanciaServidor const &instancia : m_catalogo.m_instancias) {
        if (instancia.szCaja == szCaja)
            return instancia.nCodigo;
    }
    return 0;
}

// Adds a box and those that it inherits. Searches in this solution first, then in all others.
bool Despliegue::AnadeCaja(QString const &szCaja, QString const &szHeredera)
{
    // Several boxes may inherit the same one; it is added once.
    if (m_cajas.contains(szCaja))
        return true;
    Caja caja;
    QStringList soluciones = m_catalogo.m_soluciones.keys();
    soluciones.removeOne(m_szSolucion);
    // The solution may be new and missing from the catalogue; it is searched first all the same.
    soluciones.prepend(m_szSolucion);
    for (QString const &szSolucion : qAsConst(soluciones)) {
        // For this solution, an image from the folder takes precedence over the stored box that it
        // will replace.
        const bool bNueva = szSolucion == m_szSolucion && m_nuevas.contains(szCaja);
        caja.imagen = m_nuevas.value(szCaja);
        caja.szSolucion = szSolucion;
        if (bNueva || m_soluciones.LeeCaja(szSolucion, szCaja, caja.imagen))
            break;
        // An empty name after the loop means that no solution had the box.
        caja.szSolucion.clear();
    }
    if (caja.szSolucion.isEmpty())
        return Falla(QStringLiteral("%1 inherits %2, which no solution here has").arg(szHeredera, szCaja));
    if (!caja.cabecera.Lee(caja.imagen) || !VCSoluciones::CargaEntera(szCaja, caja.imagen))
        return Falla(QStringLiteral("%1 doesn't load").arg(szCaja));
    // Without an instance the code is 0, and value() gives a default object whose nCodigo is 0,
    // too.
    const VCInstanciaServidor instancia = m_catalogo.m_instancias.value(InstanciaDe(szCaja));
    if (instancia.nCodigo != 0 && instancia.szSolucion != caja.szSolucion)
        return Falla(QStringLiteral("%1 is deployed from the solution %2").arg(szCaja, instancia.szSolucion));
    // Inserted before the recursion, so that boxes which inherit each other in a circle end at the
    // test above instead of recursing forever.
    m_cajas.insert(szCaja, caja);
    for (QString const &szHeredada : qAsConst(caja.cabecera.heredadas)) {
        if (!AnadeCaja(szHeredada, szCaja))
            return false;
    }
    // Appended after the recursion, which gives the order that m_orden promises: if A inherits B
    // and B inherits C, the result is C, B, A.
    m_orden.append(szCaja);
    return true;
}

bool Despliegue::ReuneCajas()
{
    if (m_nuevas.isEmpty() && !m_catalogo.m_soluciones.contains(m_szSolucion))
        return Falla(QStringLiteral("%1: no such solution").arg(m_szSolucion));
    // Boxes that the solution already has are deployed as well, even if the folder doesn't contain
    // them.
    QStringList cajas = m_soluciones.GetCajas(m_szSolucion) + m_nuevas.keys();
    cajas.removeDuplicates();
    for (QString const &szCaja : qAsConst(cajas)) {
        if (!AnadeCaja(szCaja, QString()))
            return false;
    }
    return !cajas.isEmpty() || Falla(QStringLiteral("%1 has no boxes").arg(m_szSolucion));
}

QString Despliegue::IdentificadorLibre(VCCabeceraCaja const &cabecera) const
{
    VCIdentificadorPrimario id(cabecera.szAlias.isEmpty() ? cabecera.szNombre : cabecera.szAlias);
    if (id.IsEmpty())
        id.SetID(QStringLiteral("CAJA"));
    // Asks the database, not m_catalogo, because identifiers that Aplica() has just inserted for
    // other boxes of this deployment are taken, too.
    while (!m_almacen.Valor(QStringLiteral("SELECT codigo FROM instancias WHERE identificador = ?"), {id.GetTexto()}).isNull())
        id.AddNumerador();
    return id.GetTexto();
}

// Writes the files to a temporary folder, then changes the database. If nothing has
// failed, moves the files to their places.
bool Despliegue::Aplica()
{
    // Lies beside the solutions, so that the files can later be moved with a rename. The code
    // below appends names directly and needs the slash at its end.
    const QString szPrevia = m_soluciones.GetSenda(QStringLiteral(".deploy"));
    const auto limpia = qScopeGuard([&szPrevia] { QDir(szPrevia).removeRecursively(); });
    // Clears what an interrupted run may have left. QFile::copy() doesn't overwrite, so an old
    // attached file would make this run fail.
    QDir(szPrevia).removeRecursively();
    QDir().mkpath(szPrevia + QStringLiteral("attached"));
    QStringList ficheros;
    for (auto it = m_nuevas.cbegin(); it != m_nuevas.cend(); ++it) {
        if (!EscribeFichero(szPrevia + it.key(), it.value(), &m_szError))
            return false;
        ficheros.append(it.key());
    }
    for (QString const &szAdjunto : qAsConst(m_adjuntos)) {
        const QString szNombre = QStringLiteral("attached/") + QFileInfo(szAdjunto).fileName();
        if (!QFile::copy(szAdjunto, szPrevia + szNombre))
            return Falla(QStringLiteral("%1 can't be copied").arg(szAdjunto));
        ficheros.append(szNombre);
    }

    // Begins when all files are written, so that the slow part doesn't hold up the database.
    VCEscritura escritura(m_almacen);
    if (!m_catalogo.m_soluciones.contains(m_szSolucion)) {
        VCSitio sitio;
        sitio.m_szNombre = m_szSolucion;
        m_soluciones.GuardaSitio(sitio, 0);
    }
    // Inherited boxes come first, so new ones get their numbers and output lines before their
    // heirs.
    for (QString const &szCaja : qAsConst(m_orden)) {
        const Caja caja = m_cajas.value(szCaja);
        qint32 nCodigo = InstanciaDe(szCaja);
        VCInstanciaServidor instancia = m_catalogo.m_instancias.value(nCodigo);
        QString szCambio = QStringLiteral("new");
        if (nCodigo == 0) {
            nCodigo = qint32(m_almacen.SiguienteNumero("instancia"));
            instancia.szIdentificador = IdentificadorLibre(caja.cabecera);
            instancia.szNombre = caja.cabecera.szNombre;
            m_almacen.Ejecuta(QStringLiteral("INSERT INTO instancias VALUES (?, ?, ?, ?, ?, ?)"),
                              {nCodigo, instancia.szIdentificador, instancia.szNombre, szCaja.endsWith(QLatin1String("a")),
                               caja.szSolucion, szCaja});
            // A new instance has no version in use, so its image can be served at once.
            m_almacen.Ejecuta(QStringLiteral("INSERT OR REPLACE INTO cajas VALUES (?, ?)"), {szCaja, caja.imagen});
        } else {
            // Only compares. The served image stays in the table, because sessions may be using
            // it; VCVersiones::TomaNuevas() replaces it when the connected instances are free.
            const QByteArray servida = m_almacen.Valor(QStringLiteral("SELECT bytes FROM cajas WHERE caja = ?"), {szCaja}).toByteArray();
            szCambio = servida == caja.imagen ? QStringLiteral("same") : QStringLiteral("changed");
        }
        m_codigos.insert(szCaja, nCodigo);
        m_lineas.append(QStringLiteral("%1 %2 %3 \"%4\" %5")
                            .arg(nCodigo).arg(instancia.szIdentificador, szCaja.endsWith(QLatin1String("a")) ? "application" : "data",
                                              instancia.szNombre, szCambio));
    }
    // Needs a loop of its own after m_codigos is complete. AnadeCaja() has put each inherited box
    // into m_cajas, so each has a code by now.
    for (auto it = m_cajas.cbegin(); it != m_cajas.cend(); ++it) {
        for (QString const &szHeredada : it->cabecera.heredadas)
            m_almacen.Ejecuta(QStringLiteral("INSERT OR REPLACE INTO herencias VALUES (?, ?, ?)"),
                              {m_codigos.value(it.key()), szHeredada, m_codigos.value(szHeredada)});
    }
    QDir().mkpath(m_soluciones.GetSendaAdjunto(m_szSolucion, QString()));
    for (QString const &szFichero : qAsConst(ficheros)) {
        // std::rename() replaces an existing file, which QFile::rename() would refuse. The moves
        // come before Confirma(), so a failed one leaves the rows unconfirmed.
        if (std::rename(QFile::encodeName(szPrevia + szFichero).constData(),
                        QFile::encodeName(m_soluciones.GetSenda(m_szSolucion, szFichero)).constData()) != 0)
            return Falla(QStringLiteral("%1 can't be put into its place").arg(szFichero));
    }
    escritura.Confirma();
    return true;
}

int VerboDeploy(VCAlmacen &almacen, QString const &szSolucion, QString const &szCarpeta)
{
    if (!VCSoluciones::EsNombreSolucion(szSolucion))
        return Rechaza(QStringLiteral("%1 is no plain name").arg(szSolucion));
    Despliegue despliegue(almacen, szSolucion);
    if ((!szCarpeta.isEmpty() && !despliegue.LeeCarpeta(szCarpeta)) || !despliegue.ReuneCajas() || !despliegue.Aplica())
        return Rechaza(despliegue.m_szError);
    almacen.AnotaCambio();
    Imprime(despliegue.m_lineas.join(QLatin1Char('\n')));
    return 0;
}

int VerboRemove(VCAlmacen &almacen, QString const &szInstancia)
{
    // No row gives a null value, which toInt() turns into 0.
    const qint32 nCodigo = almacen.Valor(QStringLiteral("SELECT codigo FROM instancias WHERE identificador = ?"), {szInstancia}).toInt();
    if (nCodigo == 0)
        return Rechaza(QStringLiteral("%1: no such instance").arg(szInstancia));
    QTextStream(stderr) << "Type " << szInstancia << " again to delete it with its records: ";
    // The answer is read before the write begins, so that waiting for it doesn't hold a write
    // open. Input that has ended counts as a refusal.
    if (QTextStream(stdin, QIODevice::ReadOnly).readLine().trimmed() != szInstancia)
        return Rechaza(QStringLiteral("Nothing was deleted"));

    VCEscritura escritura(almacen);
    const auto cuenta = [&](const char *pszSQL) { return almacen.Valor(QLatin1String(pszSQL), {nCodigo}).toInt(); };
    // An heir needs the box that it inherits, so the heirs have to be removed first.
    if (cuenta("SELECT count(*) FROM herencias WHERE heredada = ?") > 0)
        return Rechaza(QStringLiteral("Another instance inherits %1").arg(szInstancia));
    // Without sessions max() is null and becomes 0, which is long ago and doesn't block. A last
    // use 100 seconds ago refuses the removal, one 200 seconds ago allows it.
    const qint64 nOida = almacen.Valor(QStringLiteral("SELECT max(uso) FROM sesiones WHERE instancia = ?"), {nCodigo}).toLongLong();
    if (VCSesiones::Ahora() - nOida < VCSesiones::nSegundosOlvidada)
        return Rechaza(QStringLiteral("%1 is open in a session").arg(szInstancia));
    // Counted before QuitaInstancia() removes the records; without tables the sum is null and
    // gives 0.
    const int nFichas = cuenta("SELECT sum(cuenta) FROM tablas WHERE instancia = ?");
    VCFichas::QuitaInstancia(almacen, nCodigo);
    // Has to run before the row in instancias is deleted, because the subquery finds the box's
    // name there.
    almacen.Ejecuta(QStringLiteral("DELETE FROM cajas WHERE caja = (SELECT caja FROM instancias WHERE codigo = ?)"), {nCodigo});
    almacen.Ejecuta(QStringLiteral("DELETE FROM sesiones WHERE instancia = ?"), {nCodigo});
    almacen.Ejecuta(QStringLiteral("DELETE FROM herencias WHERE codigo = ?"), {nCodigo});
    almacen.Ejecuta(QStringLiteral("DELETE FROM instancias WHERE codigo = ?"), {nCodigo});
    escritura.Confirma();
    almacen.AnotaCambio();
    Imprime(QStringLiteral("%1: removed, %2 records").arg(szInstancia).arg(nFichas));
    return 0;
}

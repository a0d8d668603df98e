/*
 * Reads an installation package, extracts its files to a temporary folder and checks that it is
 * complete. Abre() drives the work: first the description, then the solutions, then the data
 * files, and last the inheritance between boxes, which needs the boxes of all solutions. A step
 * that fails leaves its text in m_szError through Falla() and returns false, which stops the
 * reading. The public fields are filled along the way, so after a failure they hold only part of
 * the package. The extracted files live in m_carpeta and disappear with it, so their paths are
 * good only while the VCPaquete exists.
 */
#include "vcpaquete.h"
#include "boxes/packages/vcinstalacioncreator.h"
#include "boxes/vcmapcajaaplicacion.h"
#include "boxes/vcmapcajadatos.h"
#include "catalogue/integration/ficheroadjunto.h"
#include "ficheros.h"
#include "protocol/cargaskrtl.h"
#include "shell/vcwaitcursor.h"

// A leading dot is enough to refuse a name, so "..", and also ".kcd", which has nothing before its
// extension, are out.
static bool EsNombreDePaquete(QString const &szNombre)
{
    return EsNombrePlano(szNombre) && !szNombre.startsWith(QLatin1Char('.'));
}

// The comparison is case-sensitive: Logo.png and logo.png count as two files.
static bool TieneFichero(QList<VCPaquete::Fichero> const &ficheros, QString const &szNombre)
{
    return std::any_of(ficheros.begin(), ficheros.end(), [&](auto const &fichero) { return fichero.szNombre == szNombre; });
}

// The result is false in every case, so that callers can write "return Falla(...)" or put it after
// ||.
bool VCPaquete::Falla(QString const &szError)
{
    m_szError = szError;
    return false;
}

bool VCPaquete::Abre(QString const &szPath)
{
    const VCWaitCursor espera;
    VCMultiFileRun archivo(szPath);
    // Extraction writes to this folder, so its absence is reported before the archive is read.
    if (!m_carpeta.isValid())
        return Falla(m_carpeta.errorString());
    const bool bLeido = archivo.LoadDir();
    VCMultiFileDirItem const *pSoluciones = archivo.m_root.GetItemCarpeta(QLatin1String(VCInstalacionCreator::GetDirSoluciones()));
    if (!bLeido || !pSoluciones)
        return Falla(tr("No es un paquete de instalación, o está incompleto."));
    // LeeInfo() has to come first: the name and the shared flag of the package's own solution are
    // taken from m_info. The folder of solutions itself holds that solution, and its subfolders
    // hold the inherited ones.
    if (!LeeInfo(archivo) || !LeeSolucion(archivo, *pSoluciones, {m_info.GetSitio(), m_info.EsCompartida(), {}, {}}, true))
        return false;
    if (VCMultiFileDirItem const *pDatos = archivo.m_root.GetItemCarpeta(QLatin1String(VCInstalacionCreator::GetDirDatos()))) {
        for (VCMultiFileDirItem const *pItem : pDatos->m_items) {
            // ExtraeFichero() takes a repeated name for a file it already has and returns true.
            // Without this test the second data file would be dropped without a word.
            if (TieneFichero(m_datos, pItem->m_szNombre))
                return Falla(tr("Tiene dos ficheros de datos llamados %1.").arg(pItem->m_szNombre));
            if (!ExtraeFichero(archivo, *pItem, m_datos))
                return false;
        }
    }
    // Only the part after the last slash is looked up: "datos/img/a.png" needs a file "a.png", and
    // a name without slashes is used whole.
    for (QString const &szDato : m_info.GetDataFiles()) {
        if (!TieneFichero(m_datos, szDato.section(QLatin1Char('/'), -1)))
            return Falla(tr("Le falta %1.").arg(szDato));
    }
    return CompruebaHerencia();
}

bool VCPaquete::Extrae(VCMultiFileRun &archivo, VCMultiFileDirItem const &item, QString &szPath)
{
    // The files are called 0, 1, 2 and so on, so two solutions may both have a logo.png without
    // one overwriting the other.
    szPath = m_carpeta.filePath(QString::number(m_nExtraidos++));
    return archivo.ExtractFile(&item, szPath, nullptr)
        || Falla(tr("No se puede extraer %1: está dañado, o no cabe en %2.").arg(item.m_szNombre, QDir::tempPath()));
}

bool VCPaquete::ExtraeFichero(VCMultiFileRun &archivo, VCMultiFileDirItem const &item, QList<Fichero> &ficheros)
{
    if (item.EsCarpeta() || !EsNombreDePaquete(item.m_szNombre))
        return Falla(tr("Tiene un nombre no válido: %1").arg(item.m_szNombre));
    if (TieneFichero(ficheros, item.m_szNombre))         // already extracted: it is attached to two boxes
        return true;
    // The entry is added first so that Extrae() can write the path straight into it. If the
    // extraction fails the entry stays, but then Abre() fails too.
    ficheros.append({item.m_szNombre, QString()});
    return Extrae(archivo, item, ficheros.last().szPath);
}

bool VCPaquete::LeeInfo(VCMultiFileRun &archivo)
{
    QByteArray baInfo;
    const bool bExtraida = archivo.ExtractFile(QLatin1String(VCInstalacionCreator::GetInternalPathInstalacionInfo()), baInfo);
    QDataStream flujo(baInfo);
    // A QDataStream that runs out of data only changes its status, so a truncated description
    // shows up here.
    if (!bExtraida || !m_info.LoadBinary(flujo) || flujo.status() != QDataStream::Ok)
        return Falla(tr("No es un paquete de instalación, o está incompleto."));
    using I = VCInstalacionInfo;
    // Until now these three hold paths inside the archive. They are replaced by the paths of the
    // extracted files. A path that isn't found in the archive isn't an error: szPath is still
    // empty, and the field is emptied with it.
    for (auto const &[get, set] : {std::pair(&I::GetLogo, &I::SetLogo), {&I::GetBanner, &I::SetBanner}, {&I::GetLicencia, &I::SetLicencia}}) {
        QString szPath;
        VCMultiFileDirItem const *pItem = archivo.m_root.GetItemFromPath((m_info.*get)());
        if (pItem && !Extrae(archivo, *pItem, szPath))
            return false;
        (m_info.*set)(szPath);
    }
    return true;
}

// Works on its own copy of solucion and adds it to m_soluciones when it is full. The recursive
// calls add theirs during the loop, so a package A with subfolders B and C gives B, C, A.
bool VCPaquete::LeeSolucion(VCMultiFileRun &archivo, VCMultiFileDirItem const &carpeta, Solucion solucion, bool bConOtras)
{
    if (!EsNombreDePaquete(solucion.szNombre))
        return Falla(tr("Tiene un nombre no válido: %1").arg(solucion.szNombre));
    for (VCMultiFileDirItem const *pItem : carpeta.m_items) {
        const QString szNombre = pItem->m_szNombre;
        const bool bCaja = szNombre.endsWith(QLatin1String(".kcd")) || szNombre.endsWith(QLatin1String(".kca"));
        // Subfolders are entered one level deep only, as the inner call passes false. A folder
        // found there goes on to the other two branches, and ExtraeFichero() refuses it if it
        // isn't named like a box.
        const bool bLeido = pItem->EsCarpeta() && bConOtras ? LeeSolucion(archivo, *pItem, {szNombre, true, {}, {}}, false)
            : bCaja ? LeeCaja(archivo, *pItem, solucion) : ExtraeFichero(archivo, *pItem, solucion.adjuntos);
        if (!bLeido)
            return false;
    }
    if (solucion.cajas.isEmpty())
        return Falla(tr("No tiene ningún proyecto de %1.").arg(solucion.szNombre));
    m_soluciones.push_back(solucion);
    // Has to wait for the end of the loop, because an attachment may come after the box that uses
    // it.
    return CompruebaAdjuntos(solucion);
}

bool VCPaquete::LeeCaja(VCMultiFileRun &archivo, VCMultiFileDirItem const &item, Solucion &solucion)
{
    Caja caja;
    // The image is read into an existing object, so the class has to be chosen beforehand, from
    // the file name.
    if (VCMapCaja::GetTipoCajaFromID(item.m_szNombre) == VCMapCaja::CajaDatos)
        caja.pCaja = std::make_shared<VCMapCajaDatos>();
    else
        caja.pCaja = std::make_shared<VCMapCajaAplicacion>();
    // The ID inside the image must match the file name: the name decided the class of the box,
    // while CompruebaHerencia() works with the ID.
    if (!EsNombreDePaquete(item.m_szNombre) || !archivo.ExtractFile(&item, caja.baImagen, nullptr)
        || !LeeImagenKrtl(caja.baImagen, *caja.pCaja) || caja.pCaja->m_szID != item.m_szNombre)
        return Falla(tr("El proyecto %1 está dañado.").arg(item.m_szNombre));
    solucion.cajas.append(caja);
    return true;
}

bool VCPaquete::CompruebaAdjuntos(Solucion const &solucion)
{
    QList<VCMapObjeto const *> adjuntos;
    for (Caja const &caja : solucion.cajas)
        caja.pCaja->GetObjetos(EMITipoMapObjeto::FicheroAdjunto, adjuntos);
    // Checked in one direction only: a file that no box mentions is accepted.
    for (VCMapObjeto const *pAdjunto : qAsConst(adjuntos)) {
        if (!TieneFichero(solucion.adjuntos, GetFileNameFicheroAdjunto(pAdjunto)))
            return Falla(tr("Le falta %1.").arg(GetFileNameFicheroAdjunto(pAdjunto)));
    }
    return true;
}

// Removes boxes, one by one, that inherit none of the remaining boxes. If some can't be
// removed, the inheritance is circular.
bool VCPaquete::CompruebaHerencia()
{
    QMap<QString, VCMapCaja const *> pendientes;
    for (Solucion const &solucion : m_soluciones) {
        for (Caja const &caja : solucion.cajas)
            pendientes.insert(caja.pCaja->m_szID, caja.pCaja.get());
    }
    // The loop further down takes an ID that isn't in pendientes for a box already removed, so a
    // missing one would pass there unnoticed. It has to be found while the map is still complete.
    for (VCMapCaja const *pCaja : qAsConst(pendientes)) {
        for (QString const &szHeredada : pCaja->m_aIDCajasHeredadas) {
            if (!pendientes.contains(szHeredada))
                return Falla(tr("Le falta %1.").arg(szHeredada));
        }
    }
    const auto estaPendiente = [&](QString const &szID) { return pendientes.contains(szID); };
    while (!pendientes.isEmpty()) {
        // If A inherits B and B inherits C, the boxes go in the order C, B, A. If C also inherited
        // A, none of the three could go first, and the search would reach the end.
        const auto it = std::find_if(pendientes.begin(), pendientes.end(), [&](VCMapCaja const *pCaja) {
            return std::none_of(pCaja->m_aIDCajasHeredadas.begin(), pCaja->m_aIDCajasHeredadas.end(), estaPendiente);
        });
        if (it == pendientes.end())
            return Falla(tr("La herencia de %1 es circular.").arg(pendientes.first()->m_szNombre));
        pendientes.erase(it);
    }
    return true;
}

#include "vcconversion.h"
#include "boxes/registry/vcmapestibador.h"
#include "boxes/vcmapcaja.h"
#include "catalogue/dictionary/correspondencia.h"
#include "catalogue/dictionary/tabla.h"
#include "model/values/vcdato.h"
#include "processes/records/vcregistro.h"
#include "protocol/cargaskrtl.h"
#include "records/vcfichas.h"
#include "records/vcorigenclaves.h"
#include "vcalmacen.h"
#include "vcsoluciones.h"

static QString IdDe(VCMapObjeto const *pObjeto)
{
    return pObjeto->GetIdentificador().GetTexto();
}

// --- what differs

// Every stored field has the bytes that it had. Computed ones may come and go.
static bool MismosBytes(VCFormatoTabla const &vieja, VCFormatoTabla const &nueva, QList<int> const &campos, QList<bool> const &enBruto)
{
    for (int i = 0; i < nueva.m_campos.size(); i++) {
        VCFormatoCampo const &campo = nueva.GetCampo(i);
        if (campo.nLongitud > 0 && (!enBruto.at(i) || vieja.GetCampo(campos.at(i)).nPosicion != campo.nPosicion))
            return false;
    }
    return vieja.m_nLongitud == nueva.m_nLongitud;
}

VCConversion::VCConversion(VCAlmacen &almacen, VCFichas &fichas, VCInstanciaServidor const &instancia,
                           QList<VCInstanciaServidor> const &juntas)
    : m_almacen(almacen), m_fichas(fichas), m_instancia(instancia)
{
    VCMapCaja const *pCaja = GetEstibador()->GetCaja(instancia.szCaja);
    if (!pCaja)
        return;
    QList<VCMapObjeto const *> tablas;
    pCaja->GetObjetos(EMITipoMapObjeto::Tabla, tablas);
    tablas.erase(std::remove_if(tablas.begin(), tablas.end(), [](VCMapObjeto const *pTabla) {
        return GetResidenciaTabla(pTabla) == EMIResidenciaTabla::Memoria;
    }), tablas.end());
    LeePasos(pCaja->m_nHistoria);
    BuscaRenombradas(tablas);
    for (VCMapObjeto const *pTabla : qAsConst(tablas))
        m_tablas.append(Compara(pTabla, juntas));
}

void VCConversion::LeePasos(qint32 nHistoria)
{
    VCCabeceraCaja servida;
    const QByteArray imagen = m_almacen.Valor(QStringLiteral("SELECT bytes FROM cajas WHERE caja = ?"), {m_instancia.szCaja}).toByteArray();
    if (imagen.isEmpty() || !servida.Lee(imagen))
        return;
    VCConsulta fila(m_almacen, QStringLiteral("SELECT historia, ahora, antes FROM renombrados WHERE caja = ? AND historia > ? AND historia <= ?"
                                              " ORDER BY historia DESC, ahora"), {m_instancia.szCaja, servida.nHistoria, nHistoria});
    qint32 nSeguida = nHistoria;
    while (fila.next()) {
        if (!fila.value(1).toString().isEmpty()) {
            m_pasos.last().insert(fila.value(1).toString(), fila.value(2).toString());
        } else if (fila.value(0).toInt() == nSeguida) {
            m_pasos.append(QHash<QString, QString>());
            nSeguida = fila.value(2).toInt();
        } else {
            break;
        }
    }
    if (nSeguida != servida.nHistoria)
        m_pasos.clear();                     // nobody knows what one of them has done, as after an import: the two versions must do
}

// What the table, or that field of it, was called in the old version.
QString VCConversion::GetAntes(QString szTabla, QString szCampo) const
{
    const bool bCampo = !szCampo.isEmpty();
    for (QHash<QString, QString> const &paso : m_pasos) {
        szCampo = paso.value(szTabla + QLatin1Char('.') + szCampo, szCampo);
        szTabla = paso.value(szTabla, szTabla);
    }
    return bCampo ? szCampo : szTabla;
}

bool VCConversion::HayFichas(VCInstanciaServidor const &instancia, QString const &szTabla) const
{
    return m_almacen.Valor(QStringLiteral("SELECT cuenta FROM tablas WHERE instancia = ? AND nombre = ?"), {instancia.nCodigo, szTabla}).toUInt() > 0;
}

void VCConversion::BuscaRenombradas(QList<VCMapObjeto const *> const &tablas)
{
    for (VCMapObjeto const *pTabla : tablas) {
        const QString szAntes = GetAntes(IdDe(pTabla));
        if (szAntes != IdDe(pTabla) && HayFichas(m_instancia, szAntes))
            m_renombradas.insert(IdDe(pTabla), szAntes);
    }
}

// Where the records of a table lie that was in another box until now; 0 for any other.
qint32 VCConversion::GetInstanciaAnterior(VCMapObjeto const *pNueva, QList<VCInstanciaServidor> const &juntas) const
{
    for (VCInstanciaServidor const &otra : juntas) {
        VCMapCaja const *pOtra = GetEstibador()->GetCaja(otra.szCaja);
        if (otra.nCodigo == m_instancia.nCodigo || !pOtra || pOtra->GetObjeto(EMITipoMapObjeto::Tabla, pNueva->GetIdentificador())
            || !HayFichas(otra, IdDe(pNueva)))
            continue;
        const QByteArray imagen = m_almacen.Valor(QStringLiteral("SELECT bytes FROM cajas WHERE caja = ?"), {otra.szCaja}).toByteArray();
        const std::unique_ptr<VCMapCaja> pServida = VCSoluciones::CargaEntera(otra.szCaja, imagen);
        VCMapObjeto const *pVieja = pServida ? pServida->GetObjeto(EMITipoMapObjeto::Tabla, pNueva->GetIdentificador()) : nullptr;
        if (pVieja && pVieja->GetNombres() == pNueva->GetNombres())
            return otra.nCodigo;
    }
    return 0;
}

VCConversion::Tabla VCConversion::Compara(VCMapObjeto const *pNueva, QList<VCInstanciaServidor> const &juntas) const
{
    Tabla tabla;
    tabla.pNueva = pNueva;
    const QString szGuardada = m_renombradas.value(IdDe(pNueva), IdDe(pNueva));
    if (!m_renombradas.contains(IdDe(pNueva)) && !m_renombradas.key(szGuardada).isNull())
        return tabla;                        // another one goes off with what lies under this name
    if (!HayFichas(m_instancia, szGuardada))
        tabla.nDesde = GetInstanciaAnterior(pNueva, juntas);
    VCConsulta fila(m_almacen, QStringLiteral("SELECT numero, imagen, cuenta FROM tablas WHERE instancia = ? AND nombre = ?"),
                    {tabla.nDesde != 0 ? tabla.nDesde : m_instancia.nCodigo, szGuardada});
    if (!fila.next())
        return tabla;
    tabla.nNumero = fila.value(0).toUInt();
    if (fila.value(1).isNull() || fila.value(2).toUInt() == 0)
        return tabla;
    tabla.pVieja = std::make_shared<VCMapObjeto>(nullptr, EMITipoMapObjeto::Tabla);
    if (!LeeImagenKrtl(fila.value(1).toByteArray(), *tabla.pVieja))
        throw VCErrorAlmacen(QStringLiteral("%1: the image that its records were written by doesn't load").arg(IdDe(pNueva)));
    Corresponde(tabla);
    tabla.bConvierte = !MismosBytes(VCFormatoTabla::De(tabla.pVieja.get()), VCFormatoTabla::De(pNueva), tabla.campos, tabla.enBruto);
    return tabla;
}

void VCConversion::Corresponde(Tabla &tabla) const
{
    VCFormatoTabla const &vieja = VCFormatoTabla::De(tabla.pVieja.get());
    VCFormatoTabla const &nueva = VCFormatoTabla::De(tabla.pNueva);
    QVector<int> origenes = GetCamposDeOrigen(vieja, nueva);
    if (!m_pasos.isEmpty()) {                // what has happened, save by save, is known: no need to guess
        origenes.fill(-1);
        for (bool bRenombrados : {true, false}) {        // they come first: a new field may have one's old name
            for (auto campo = nueva.m_numeros.cbegin(); campo != nueva.m_numeros.cend(); ++campo) {
                const VCIdentificadorPrimario idAntes(GetAntes(IdDe(tabla.pNueva), campo.key().GetTexto()));
                const int nViejo = vieja.GetNumeroCampo(idAntes);
                if ((idAntes != campo.key()) == bRenombrados && !origenes.contains(nViejo))
                    origenes[campo.value()] = nViejo;
            }
        }
    }
    tabla.campos = origenes.toList();
    for (int i = 0; i < origenes.size(); i++)
        tabla.enBruto.append(origenes.at(i) >= 0 && MismoFormato(vieja.GetCampo(origenes.at(i)), nueva.GetCampo(i)));
}

bool VCConversion::CambiaFichas() const
{
    return std::any_of(m_tablas.begin(), m_tablas.end(), [](Tabla const &tabla) { return tabla.bConvierte; });
}

// --- the work

QStringList VCConversion::Aplica()
{
    for (Tabla &tabla : m_tablas) {
        GuardaImagen(tabla);
        if (tabla.nDesde != 0)
            PasaContenidos(tabla);
        if (tabla.bConvierte)
            PasaFichas(tabla);
    }
    if (!m_fallos.isEmpty())
        return m_fallos;
    for (Tabla const &tabla : qAsConst(m_tablas))
        PasaIndices(tabla);
    return m_fallos;
}

// In two steps, since one may take the name that another one leaves. Records that have waited under it since their table
// went stay apart.
void VCConversion::TomaTablas()
{
    const QString szAparta = QStringLiteral("UPDATE tablas SET nombre = nombre || '*' || numero WHERE instancia = ? AND nombre = ?");
    for (QString const &szAntes : qAsConst(m_renombradas))
        m_almacen.Haz(szAparta, {m_instancia.nCodigo, szAntes});
    for (Tabla const &tabla : qAsConst(m_tablas)) {
        if (tabla.nDesde == 0 && !m_renombradas.contains(IdDe(tabla.pNueva)))
            continue;
        m_almacen.Haz(szAparta, {m_instancia.nCodigo, IdDe(tabla.pNueva)});
        m_almacen.Haz(QStringLiteral("UPDATE tablas SET instancia = ?, nombre = ? WHERE numero = ?"),
                      {m_instancia.nCodigo, IdDe(tabla.pNueva), tabla.nNumero});
    }
}

void VCConversion::PasaContenidos(Tabla const &tabla)
{
    m_fichas.RecorrePorVeces(tabla.nNumero, [&](quint32, QByteArray const &buffer) {
        const QSet<QString> referencias = VCFichas::GetReferencias(tabla.pVieja.get(), buffer);
        for (QString const &szReferencia : referencias)
            m_almacen.Haz(QStringLiteral("INSERT OR IGNORE INTO contenidos SELECT ?, referencia, contenido FROM contenidos"
                                         " WHERE instancia = ? AND referencia = ?"), {m_instancia.nCodigo, tabla.nDesde, szReferencia});
        m_fichas.AnotaSueltos(tabla.nDesde, referencias, {});
    });
}

void VCConversion::GuardaImagen(Tabla &tabla)
{
    tabla.nNumero = m_almacen.Valor(QStringLiteral("INSERT INTO tablas (instancia, nombre, imagen) VALUES (?, ?, ?)"
                                                   " ON CONFLICT DO UPDATE SET imagen = excluded.imagen RETURNING numero"),
                                    {m_instancia.nCodigo, IdDe(tabla.pNueva), ImagenKrtl(*tabla.pNueva)}).toUInt();
}

// A value has lost nothing when it reads as before or, in a field of another kind, when the way back gives the old bytes.
static bool SeConserva(VCRegistro const &antes, int nViejo, VCRegistro const &despues, int nNuevo)
{
    const EMITipoCampo eViejo = GetTipoCampo(antes.GetMapTabla(), nViejo);
    const EMITipoCampo eNuevo = GetTipoCampo(despues.GetMapTabla(), nNuevo);
    if (antes.IsEmpty(nViejo))
        return true;
    if ((eViejo == EMITipoCampo::Objeto) != (eNuevo == EMITipoCampo::Objeto))    // a reference is no value
        return false;
    VCDato viejo, nuevo;
    antes.GetCampo(nViejo, viejo);
    despues.GetCampo(nNuevo, nuevo);
    if (viejo.GetTipo() == nuevo.GetTipo())
        return viejo == nuevo;
    VCRegistro vuelta(antes.GetMapTabla());
    QByteArray bytes, devueltos;
    vuelta.SetCampo(nViejo, nuevo);
    vuelta.GetCampoBuffer(nViejo, devueltos);
    antes.GetCampoBuffer(nViejo, bytes);
    return bytes == devueltos;
}

void VCConversion::PasaFichas(Tabla const &tabla)
{
    QMap<int, quint32> perdidos;             // by the new fields whose values change their form
    for (int i = 0; i < tabla.campos.size(); i++) {
        if (tabla.campos.at(i) >= 0 && !tabla.enBruto.at(i) && VCFormatoTabla::De(tabla.pNueva).GetCampo(i).nLongitud > 0)
            perdidos.insert(i, 0);
    }
    VCRegistro antes(tabla.pVieja.get());
    VCRegistro despues(tabla.pNueva);
    m_fichas.RecorrePorVeces(tabla.nNumero, [&](quint32 nFicha, QByteArray const &buffer) {
        antes.SetBuffer(buffer);
        despues.AtrapaDeOtroRegistro(&antes, tabla.campos, tabla.enBruto, {});
        for (auto it = perdidos.begin(); it != perdidos.end(); ++it)
            it.value() += SeConserva(antes, tabla.campos.at(it.key()), despues, it.key()) ? 0 : 1;
        m_almacen.Haz(QStringLiteral("UPDATE fichas SET buffer = ? WHERE tabla = ? AND numero = ?"),
                      {despues.GetBuffer(), tabla.nNumero, nFicha});
        m_fichas.AnotaSueltos(m_instancia.nCodigo, VCFichas::GetReferencias(tabla.pVieja.get(), buffer),
                              VCFichas::GetReferencias(tabla.pNueva, despues.GetBuffer()));
    });
    for (auto it = perdidos.cbegin(); it != perdidos.cend(); ++it) {
        if (it.value() > 0)
            m_fallos.append(QStringLiteral("table %1, field %2: too narrow for %3 of its stored values")
                                .arg(IdDe(tabla.pNueva), IdDe(GetCampo(tabla.pNueva, it.key()))).arg(it.value()));
    }
}

void VCConversion::PasaIndices(Tabla const &tabla)
{
    QMap<QString, QByteArray> guardados;     // their signatures; empty in the data of a server that kept none
    {
        VCConsulta fila(m_almacen, QStringLiteral("SELECT nombre, firma FROM indices WHERE tabla = ?"), {tabla.nNumero});
        while (fila.next())
            guardados.insert(fila.value(0).toString(), fila.value(1).toByteArray());
    }
    const auto nombreNuevo = [&tabla](int nCampo) { return GetCampo(tabla.pNueva, nCampo)->GetIdentificador(); };
    const auto nombreViejo = [&](int nCampo) {
        const int nViejo = tabla.campos.value(nCampo, -1);
        return nViejo >= 0 ? GetCampo(tabla.pVieja.get(), nViejo)->GetIdentificador() : nombreNuevo(nCampo);
    };
    QList<int> cambiados;
    for (int i = 0; i < NumeroIndices(tabla.pNueva); i++) {
        VCMapObjeto const *pIndice = GetIndice(tabla.pNueva, i);
        const VCOrigenClaves origen(pIndice);
        const bool bNuevo = !guardados.contains(IdDe(pIndice));
        const QByteArray firma = guardados.take(IdDe(pIndice));
        if (bNuevo || (!firma.isEmpty() && firma != origen.GetFirma(nombreViejo)))
            cambiados.append(i);
        m_almacen.Haz(QStringLiteral("INSERT INTO indices (tabla, nombre, firma) VALUES (?, ?, ?)"
                                     " ON CONFLICT DO UPDATE SET firma = excluded.firma"),
                      {tabla.nNumero, IdDe(pIndice), origen.GetFirma(nombreNuevo)});
    }
    for (auto it = guardados.keyBegin(); it != guardados.keyEnd(); ++it) {       // nobody keeps these up from now on
        const QVariant numero = m_almacen.Valor(QStringLiteral("DELETE FROM indices WHERE tabla = ? AND nombre = ? RETURNING numero"),
                                                {tabla.nNumero, *it});
        m_almacen.Haz(QStringLiteral("DELETE FROM claves WHERE indice = ?"), {numero});
    }
    for (int nIndice : qAsConst(cambiados)) {
        VCMapObjeto const *pIndice = GetIndice(tabla.pNueva, nIndice);
        const quint32 nRepetidas = m_fichas.RehazClaves(*m_fichas.GetTabla(m_instancia, IdDe(tabla.pNueva)), nIndice);
        if (nRepetidas == 0)
            continue;
        QStringList campos;
        for (int nCampo : VCOrigenClaves(pIndice).m_campos)
            campos.append(nombreNuevo(nCampo).GetTexto());
        m_fallos.append(QStringLiteral("table %1, unique index %2 of %3: another record has the key of %4 of its records")
                            .arg(IdDe(tabla.pNueva), IdDe(pIndice), campos.join(QLatin1String(", "))).arg(nRepetidas));
    }
}

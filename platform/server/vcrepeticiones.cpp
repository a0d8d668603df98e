#include "vcrepeticiones.h"
#include "vcalmacen.h"
#include <QDateTime>

static constexpr qint64 nSegundosGuardada = 600;

void VCRepeticiones::Recupera(VCAlmacen &almacen)
{
    QSqlQuery fila = almacen.Ejecuta(QStringLiteral("SELECT peticion, respuesta FROM respuestas WHERE hora > ?"),
                                     {QDateTime::currentSecsSinceEpoch() - nSegundosGuardada});
    while (fila.next()) {
        const EntradaPtr pEntrada = Empieza(fila.value(0).toByteArray());
        Acaba(pEntrada, fila.value(1).toByteArray());
        AcabaConexion(pEntrada);
    }
}

VCRepeticiones::EntradaPtr VCRepeticiones::Empieza(QByteArray const &peticion)
{
    auto pEntrada = std::make_shared<Entrada>();
    pEntrada->peticion = peticion;
    QMutexLocker cierre(&m_mutex);
    const qint64 nAhora = QDateTime::currentSecsSinceEpoch();
    for (auto it = m_entradas.begin(); it != m_entradas.end();)
        it = it.value()->nOlvida != 0 && it.value()->nOlvida < nAhora ? m_entradas.erase(it) : ++it;
    m_entradas.insert(peticion, pEntrada);
    return pEntrada;
}

void VCRepeticiones::Acaba(EntradaPtr const &pEntrada, QByteArray const &respuesta)
{
    QMutexLocker cierre(&m_mutex);
    pEntrada->respuesta = respuesta;
    pEntrada->bAcabada = true;
    m_acabada.wakeAll();
}

void VCRepeticiones::Olvida(EntradaPtr const &pEntrada)
{
    QMutexLocker cierre(&m_mutex);
    m_entradas.remove(pEntrada->peticion, pEntrada);
}

void VCRepeticiones::AcabaConexion(EntradaPtr const &pEntrada)
{
    QMutexLocker cierre(&m_mutex);
    pEntrada->nOlvida = QDateTime::currentSecsSinceEpoch() + nSegundosGuardada;
}

bool VCRepeticiones::Busca(QByteArray const &peticion, QByteArray &respuesta)
{
    QMutexLocker cierre(&m_mutex);
    const EntradaPtr pEntrada = m_entradas.value(peticion);      // the latest of equal ones
    if (!pEntrada)
        return false;
    while (!pEntrada->bAcabada)
        m_acabada.wait(&m_mutex);
    respuesta = pEntrada->respuesta;
    return true;
}

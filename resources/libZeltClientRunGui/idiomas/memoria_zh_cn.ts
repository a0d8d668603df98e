<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="zh_CN" sourcelanguage="es">
    <context>
    <name>VCCachesRegistrosDlg</name>
    <message>
        <source>Caché de fichas en memoria</source>
        <translation>内存中的记录缓存</translation>
    </message>
    <message>
        <source>Cerrar</source>
        <translation>关闭</translation>
    </message>
</context>
<context>
    <name>VCCachesRegistrosModel</name>
    <message>
        <source>Tabla</source>
        <translation>表</translation>
    </message>
    <message>
        <source>Nº de fichas</source>
        <translation>记录数</translation>
    </message>
    <message>
        <source>Memoria fichas</source>
        <translation>记录内存</translation>
    </message>
    <message>
        <source>Nº objetos</source>
        <translation>对象数</translation>
    </message>
    <message>
        <source>Memoria Obj.</source>
        <translation>对象内存</translation>
    </message>
    <message>
        <source>Memoria total</source>
        <translation>总内存</translation>
    </message>
</context>
<context>
    <name>VCGestorMultitareaClient</name>
    <message>
        <source>El proceso %1 ha terminado por un error</source>
        <translation>过程 %1 因错误而终止</translation>
    </message>
</context>
<context>
    <name>VCGestorMultitareaClientWidget</name>
    <message>
        <source>Procesos, colas y servicios</source>
        <translation>过程、队列和服务</translation>
    </message>
    <message>
        <source>Procesos asíncronos en servidor</source>
        <translation>服务器上的异步过程</translation>
    </message>
    <message>
        <source>Iniciada</source>
        <translation>开始时间</translation>
    </message>
    <message>
        <source>Finalizada</source>
        <translation>结束时间</translation>
    </message>
    <message>
        <source>Duración</source>
        <translation>持续时间</translation>
    </message>
    <message>
        <source>Detener &quot;%1&quot;</source>
        <translation>停止“%1”</translation>
    </message>
</context>
<context>
    <name>VCGestorTcpServerModel</name>
    <message>
        <source>Puerto</source>
        <translation>端口</translation>
    </message>
    <message>
        <source>Servicio</source>
        <translation>服务</translation>
    </message>
    <message>
        <source>-&gt;</source>
        <translation>-&gt;</translation>
    </message>
    <message>
        <source>Conexiones</source>
        <translation>连接数</translation>
    </message>
</context>
<context>
    <name>VCMultitareaColasProcesosTreeModel</name>
    <message>
        <source>Colas de procesos</source>
        <translation>过程队列</translation>
    </message>
    <message>
        <source>ID.</source>
        <translation>编号</translation>
    </message>
    <message>
        <source>Estado</source>
        <translation>状态</translation>
    </message>
    <message>
        <source>% realizado</source>
        <translation>完成百分比</translation>
    </message>
    <message>
        <source>Ejecutando</source>
        <translation>正在运行</translation>
    </message>
    <message>
        <source>En espera</source>
        <translation>等待中</translation>
    </message>
    <message>
        <source>Detenida</source>
        <translation>已停止</translation>
    </message>
</context>
<context>
    <name>VCMultitareaProcesosModel</name>
    <message>
        <source>Procesos en ejecución</source>
        <translation>正在运行的过程</translation>
    </message>
    <message>
        <source>ID.</source>
        <translation>编号</translation>
    </message>
    <message>
        <source>Estado</source>
        <translation>状态</translation>
    </message>
    <message>
        <source>% realizado</source>
        <translation>完成百分比</translation>
    </message>
</context>
<context>
    <name>VCProcesadorClient</name>
    <message>
        <source>No se ejecuta %1: no existe la cola %2</source>
        <translation>未执行 %1：队列 %2 不存在</translation>
    </message>
    <message>
        <source>No se ejecuta %1: necesita una ficha guardada o una lista de su tabla</source>
        <translation>未执行 %1：需要其表中已保存的记录或列表</translation>
    </message>
</context>
</TS>

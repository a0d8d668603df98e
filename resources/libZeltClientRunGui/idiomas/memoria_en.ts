<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
    <context>
    <name>VCCachesRegistrosDlg</name>
    <message>
        <source>Caché de fichas en memoria</source>
        <translation>Record caches in memory</translation>
    </message>
    <message>
        <source>Cerrar</source>
        <translation>Close</translation>
    </message>
</context>
<context>
    <name>VCCachesRegistrosModel</name>
    <message>
        <source>Tabla</source>
        <translation>Table</translation>
    </message>
    <message>
        <source>Nº de fichas</source>
        <translation>Records</translation>
    </message>
    <message>
        <source>Memoria fichas</source>
        <translation>Record memory</translation>
    </message>
    <message>
        <source>Nº objetos</source>
        <translation>Objects</translation>
    </message>
    <message>
        <source>Memoria Obj.</source>
        <translation>Object memory</translation>
    </message>
    <message>
        <source>Memoria total</source>
        <translation>Total memory</translation>
    </message>
</context>
<context>
    <name>VCGestorMultitareaClient</name>
    <message>
        <source>El proceso %1 ha terminado por un error</source>
        <translation>The process %1 has ended with an error</translation>
    </message>
</context>
<context>
    <name>VCGestorMultitareaClientWidget</name>
    <message>
        <source>Procesos, colas y servicios</source>
        <translation>Processes, queues and services</translation>
    </message>
    <message>
        <source>Procesos asíncronos en servidor</source>
        <translation>Asynchronous processes on the server</translation>
    </message>
    <message>
        <source>Iniciada</source>
        <translation>Started</translation>
    </message>
    <message>
        <source>Finalizada</source>
        <translation>Ended</translation>
    </message>
    <message>
        <source>Duración</source>
        <translation>Duration</translation>
    </message>
    <message>
        <source>Detener &quot;%1&quot;</source>
        <translation>Stop &quot;%1&quot;</translation>
    </message>
</context>
<context>
    <name>VCGestorTcpServerModel</name>
    <message>
        <source>Puerto</source>
        <translation>Port</translation>
    </message>
    <message>
        <source>Servicio</source>
        <translation>Service</translation>
    </message>
    <message>
        <source>-&gt;</source>
        <translation>-&gt;</translation>
    </message>
    <message>
        <source>Conexiones</source>
        <translation>Connections</translation>
    </message>
</context>
<context>
    <name>VCMultitareaColasProcesosTreeModel</name>
    <message>
        <source>Colas de procesos</source>
        <translation>Process queues</translation>
    </message>
    <message>
        <source>ID.</source>
        <translation>ID</translation>
    </message>
    <message>
        <source>Estado</source>
        <translation>Status</translation>
    </message>
    <message>
        <source>% realizado</source>
        <translation>% done</translation>
    </message>
    <message>
        <source>Ejecutando</source>
        <translation>Running</translation>
    </message>
    <message>
        <source>En espera</source>
        <translation>Waiting</translation>
    </message>
    <message>
        <source>Detenida</source>
        <translation>Stopped</translation>
    </message>
</context>
<context>
    <name>VCMultitareaProcesosModel</name>
    <message>
        <source>Procesos en ejecución</source>
        <translation>Running processes</translation>
    </message>
    <message>
        <source>ID.</source>
        <translation>ID</translation>
    </message>
    <message>
        <source>Estado</source>
        <translation>Status</translation>
    </message>
    <message>
        <source>% realizado</source>
        <translation>% done</translation>
    </message>
</context>
<context>
    <name>VCProcesadorClient</name>
    <message>
        <source>No se ejecuta %1: no existe la cola %2</source>
        <translation>%1 is not run: there is no queue %2</translation>
    </message>
    <message>
        <source>No se ejecuta %1: necesita una ficha guardada o una lista de su tabla</source>
        <translation>%1 is not run: it needs a saved record or a list of its table</translation>
    </message>
</context>
</TS>

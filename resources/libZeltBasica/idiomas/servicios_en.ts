<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>QObject</name>
    <message>
        <source>Quorn</source>
        <translation>Quorn</translation>
    </message>
    <message>
        <source>Drafton</source>
        <translation>Drafton</translation>
    </message>
    <message>
        <source>Coursel</source>
        <translation>Coursel</translation>
    </message>
    <message>
        <source>Disco</source>
        <translation>Disk</translation>
    </message>
    <message>
        <source>El enganche tiene tareas en curso</source>
        <translation>The session has running tasks</translation>
    </message>
</context>
<context>
    <name>VCDllRun</name>
    <message>
        <source>No se ha podido cargar la librería
Nombre: %1
ID: %2</source>
        <translation>The library could not be loaded
Name: %1
ID: %2</translation>
    </message>
</context>
<context>
    <name>VCGestorTcpServer</name>
    <message>
        <source>Protocolo %1: puerto %2 fuera de rango</source>
        <translation>Protocol %1: port %2 is out of range</translation>
    </message>
    <message>
        <source>Protocolo %1: puerto %2 ya ocupado</source>
        <translation>Protocol %1: port %2 is in use</translation>
    </message>
    <message>
        <source>No se puede arrancar el servidor %1: %2</source>
        <translation>The server %1 can&apos;t be started: %2</translation>
    </message>
</context>
<context>
    <name>VCMessageBox</name>
    <message>
        <source> ( Tiempo restante: %1 ) </source>
        <translation> ( Time left: %1 ) </translation>
    </message>
</context>
<context>
    <name>VCSitio</name>
    <message>
        <source>Compartida</source>
        <translation>Shared</translation>
    </message>
    <message>
        <source>Importada</source>
        <translation>Imported</translation>
    </message>
    <message>
        <source>%1 en %2</source>
        <translation>%1 at %2</translation>
    </message>
</context>
</TS>

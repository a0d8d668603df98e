<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>Drafton</name>
    <message>
        <source>Carpetas compartidas</source>
        <translation>Shared folders</translation>
    </message>
    <message>
        <source>Crear directorio...</source>
        <translation>Create directory...</translation>
    </message>
    <message>
        <source>Enviar ficheros...</source>
        <translation>Upload files...</translation>
    </message>
    <message>
        <source>Descargar...</source>
        <translation>Download...</translation>
    </message>
    <message>
        <source>Renombrar...</source>
        <translation>Rename...</translation>
    </message>
    <message>
        <source>Eliminar</source>
        <translation>Delete</translation>
    </message>
    <message>
        <source>Actualizar</source>
        <translation>Refresh</translation>
    </message>
    <message>
        <source>%1 no comparte ninguna carpeta con usted</source>
        <translation>%1 shares no folder with you</translation>
    </message>
    <message>
        <source>Enviar ficheros</source>
        <translation>Upload files</translation>
    </message>
    <message>
        <source>Ya existe %1. ¿Reemplazarlo?</source>
        <translation>%1 already exists. Replace it?</translation>
    </message>
    <message>
        <source>Descargar</source>
        <translation>Download</translation>
    </message>
    <message>
        <source>Renombrar</source>
        <translation>Rename</translation>
    </message>
    <message>
        <source>Nuevo nombre:</source>
        <translation>New name:</translation>
    </message>
    <message>
        <source>&quot;%1&quot; no vale como nombre</source>
        <translation>"%1" is not a valid name</translation>
    </message>
    <message>
        <source>%1 elementos</source>
        <translation>%1 items</translation>
    </message>
    <message>
        <source>¿Eliminar %1 del servidor? No se puede deshacer.</source>
        <translation>Delete %1 from the server? This cannot be undone.</translation>
    </message>
    <message>
        <source>Carpetas com&amp;partidas</source>
        <translation>Shared &amp;folders</translation>
    </message>
</context>
</TS>

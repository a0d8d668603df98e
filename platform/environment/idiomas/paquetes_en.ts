<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>Drafton</name>
    <message>
        <source>El paquete no llevará los cambios sin guardar.
¿Guardarlos antes?</source>
        <translation>The package will not have the unsaved changes.
Save them first?</translation>
    </message>
    <message>
        <source>No se puede escribir %1</source>
        <translation>%1 can&apos;t be written</translation>
    </message>
    <message>
        <source>Paquete generado: %1</source>
        <translation>Package built: %1</translation>
    </message>
    <message>
        <source>%1 ya tiene: %2.
¿Desea sustituir sus proyectos por los del paquete?</source>
        <translation>%1 already has: %2.
Replace its projects with those of the package?</translation>
    </message>
    <message>
        <source>Instalar en %1</source>
        <translation>Install on %1</translation>
    </message>
    <message>
        <source>Paquetes de instalación (*.kin);;Todos los ficheros (*)</source>
        <translation>Installation packages (*.kin);;All files (*)</translation>
    </message>
    <message>
        <source>No se puede instalar %1
%2</source>
        <translation>%1 can&apos;t be installed
%2</translation>
    </message>
    <message>
        <source>%1 no se ha podido extraer entero</source>
        <translation>%1 could not be extracted whole</translation>
    </message>
    <message>
        <source>Archivos (*.kin *.kcs);;Todos los ficheros (*)</source>
        <translation>Archives (*.kin *.kcs);;All files (*)</translation>
    </message>
    <message>
        <source>%1 no se puede leer hasta el final</source>
        <translation>%1 can&apos;t be read to its end</translation>
    </message>
    <message>
        <source>&amp;Extraer...</source>
        <translation>&amp;Extract...</translation>
    </message>
    <message>
        <source>Crear pa&amp;quete de instalación...</source>
        <translation>&amp;Build installation package...</translation>
    </message>
    <message>
        <source>&amp;Instalar paquete...</source>
        <translation>&amp;Install package...</translation>
    </message>
    <message>
        <source>&amp;Ver el contenido de un archivo...</source>
        <translation>&amp;View the contents of an archive...</translation>
    </message>
    <message>
        <source>Importar de %1</source>
        <translation>Import from %1</translation>
    </message>
    <message>
        <source>Este equipo</source>
        <translation>This computer</translation>
    </message>
    <message>
        <source>&amp;Importar</source>
        <translation>&amp;Import</translation>
    </message>
    <message>
        <source>&amp;Solución:</source>
        <translation>&amp;Solution:</translation>
    </message>
    <message>
        <source>&amp;Destino:</source>
        <translation>&amp;Destination:</translation>
    </message>
    <message>
        <source>Ya existe la solución %1</source>
        <translation>The solution %1 already exists</translation>
    </message>
    <message>
        <source>%1 ya se había importado. ¿Desea sustituir sus proyectos?</source>
        <translation>%1 was imported before. Replace its projects?</translation>
    </message>
    <message>
        <source>Recibiendo %1</source>
        <translation>Receiving %1</translation>
    </message>
    <message>
        <source>No se ha podido importar %1</source>
        <translation>%1 could not be imported</translation>
    </message>
    <message>
        <source>%1 no comparte ninguna solución que usted pueda exportar</source>
        <translation>%1 shares no solution that you may export</translation>
    </message>
    <message>
        <source>%1 se ha importado</source>
        <translation>%1 has been imported</translation>
    </message>
    <message>
        <source>Adjuntar a %1</source>
        <translation>Attach to %1</translation>
    </message>
    <message>
        <source>No se ha podido adjuntar %1</source>
        <translation>%1 could not be attached</translation>
    </message>
    <message>
        <source>%1 se ha adjuntado</source>
        <translation>%1 has been attached</translation>
    </message>
    <message>
        <source>I&amp;mportar solución compartida...</source>
        <translation>I&amp;mport shared solution...</translation>
    </message>
    <message>
        <source>Ad&amp;juntar fichero...</source>
        <translation>Attach &amp;file...</translation>
    </message>
    <message>
        <source>No se puede adjuntar %1: su nombre solo puede tener letras latinas.</source>
        <translation>%1 can&apos;t be attached: its name may have only Latin letters.</translation>
    </message>
</context>
<context>
    <name>VCDlgPaquete</name>
    <message>
        <source>Imágenes (*.png *.jpg *.jpeg *.bmp *.gif)</source>
        <translation>Pictures (*.png *.jpg *.jpeg *.bmp *.gif)</translation>
    </message>
    <message>
        <source>Textos (*.txt);;Todos los ficheros (*)</source>
        <translation>Text files (*.txt);;All files (*)</translation>
    </message>
    <message>
        <source>Paquete de instalación de %1</source>
        <translation>Installation package of %1</translation>
    </message>
    <message>
        <source>A&amp;brir descripción...</source>
        <translation>&amp;Open description...</translation>
    </message>
    <message>
        <source>G&amp;uardar descripción...</source>
        <translation>&amp;Save description...</translation>
    </message>
    <message>
        <source>&amp;Generar...</source>
        <translation>&amp;Build...</translation>
    </message>
    <message>
        <source>&amp;Nombre:</source>
        <translation>&amp;Name:</translation>
    </message>
    <message>
        <source>&amp;Logo:</source>
        <translation>&amp;Logo:</translation>
    </message>
    <message>
        <source>Bann&amp;er:</source>
        <translation>Bann&amp;er:</translation>
    </message>
    <message>
        <source>L&amp;icencia:</source>
        <translation>L&amp;icence:</translation>
    </message>
    <message>
        <source>Ficheros de datos:</source>
        <translation>Data files:</translation>
    </message>
    <message>
        <source>&amp;Añadir...</source>
        <translation>&amp;Add...</translation>
    </message>
    <message>
        <source>&amp;Quitar</source>
        <translation>&amp;Remove</translation>
    </message>
    <message>
        <source>Descripciones de paquete (*.kii)</source>
        <translation>Package descriptions (*.kii)</translation>
    </message>
    <message>
        <source>%1 no es la descripción de un paquete</source>
        <translation>%1 is not the description of a package</translation>
    </message>
    <message>
        <source>No se puede escribir %1</source>
        <translation>%1 can&apos;t be written</translation>
    </message>
    <message>
        <source>Paquetes de instalación (*.kin)</source>
        <translation>Installation packages (*.kin)</translation>
    </message>
</context>
<context>
    <name>VCInstalador</name>
    <message>
        <source>Acuerdo de licencia</source>
        <translation>Licence agreement</translation>
    </message>
    <message>
        <source>Error: el servidor lo ha rechazado o no responde. Lo anterior queda instalado; puede repetir la instalación.</source>
        <translation>Error: the server refused it or is not responding. What came before stays installed; you can install again.</translation>
    </message>
    <message>
        <source>Solución %1</source>
        <translation>Solution %1</translation>
    </message>
    <message>
        <source>Fichero adjunto %1</source>
        <translation>Attached file %1</translation>
    </message>
    <message>
        <source>Proyecto %1</source>
        <translation>Project %1</translation>
    </message>
    <message>
        <source>Directorio de datos %1</source>
        <translation>Data folder %1</translation>
    </message>
    <message>
        <source>Fichero de datos %1: ya existe y se conserva</source>
        <translation>Data file %1: exists and is kept</translation>
    </message>
    <message>
        <source>Fichero de datos %1</source>
        <translation>Data file %1</translation>
    </message>
    <message>
        <source>Servidor</source>
        <translation>Server</translation>
    </message>
    <message>
        <source>En el servidor, con su carpeta de datos:
haldur deploy CARPETA &quot;%1&quot;</source>
        <translation>On the server, with its data folder:
haldur deploy FOLDER &quot;%1&quot;</translation>
    </message>
    <message>
        <source>Para ponerlo en marcha</source>
        <translation>To put it into service</translation>
    </message>
</context>
<context>
    <name>VCPaquete</name>
    <message>
        <source>No es un paquete de instalación, o está incompleto.</source>
        <translation>It is not an installation package, or it is incomplete.</translation>
    </message>
    <message>
        <source>Tiene dos ficheros de datos llamados %1.</source>
        <translation>It has two data files named %1.</translation>
    </message>
    <message>
        <source>Le falta %1.</source>
        <translation>It lacks %1.</translation>
    </message>
    <message>
        <source>No se puede extraer %1: está dañado, o no cabe en %2.</source>
        <translation>%1 can&apos;t be extracted: it is damaged, or %2 has no room for it.</translation>
    </message>
    <message>
        <source>Tiene un nombre no válido: %1</source>
        <translation>It has an invalid name: %1</translation>
    </message>
    <message>
        <source>No tiene ningún proyecto de %1.</source>
        <translation>It has no project of %1.</translation>
    </message>
    <message>
        <source>El proyecto %1 está dañado.</source>
        <translation>The project %1 is damaged.</translation>
    </message>
    <message>
        <source>La herencia de %1 es circular.</source>
        <translation>The inheritance of %1 is circular.</translation>
    </message>
</context>
</TS>

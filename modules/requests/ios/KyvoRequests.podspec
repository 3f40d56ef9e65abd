Pod::Spec.new do |s|
  s.name = 'KyvoRequests'
  s.version = '1.0.0'
  s.summary = 'Sends each of the app\'s requests only once'
  s.homepage = 'https://www.kyvo.example'
  s.license = { :type => 'Proprietary' }
  s.author = 'Kyvo'
  s.source = { :path => '.' }
  s.platforms = { :ios => '16.4' }
  s.source_files = '*.m'
  install_modules_dependencies(s)
end
